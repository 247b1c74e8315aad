/*
 * Draws three looping scenes, each a stack of layers in which later layers lie over earlier ones.
 * A layer's shapes move together, by a motion that endlessly builds from keyframes. The scenes
 * take their colours from useInks at each draw, so they follow the theme mode, while the motions
 * are mostly constants that scenes can share. Motions within a scene that have equal durations
 * stay in step with each other.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import type { Motion } from "@/platform/components/AnimatedView";
import { Colors } from "@/tables/Colors";
import { useThemeMode } from "@/ui/theme/useThemeMode";
import { AnimatedScene, Layer } from "./AnimatedScene";

/**
 * The same in both modes, for the threats and for the dot beside the bell.
 */
const sun = "#EDAA00";

/**
 * Light mode puts dark lines on white paper, dark mode white lines on dark grey; the accent is the
 * same in both. It is a hook, so a scene calls it while drawing.
 */
function useInks() {
  return useThemeMode().isLight
    ? {
        line: Colors.vqDarkBlue,
        paper: Colors.white,
        soft: "#C9DCE5",
        accent: Colors.vqBlue,
        good: Colors.lightModeGreen,
      }
    : { line: Colors.white, paper: "#3A3A3A", soft: "#5B6B73", accent: Colors.vqBlue, good: "#1E9A4A" };
}

/**
 * The other properties are spread last, so they can replace the defaults, as turning does with its
 * linear timing.
 */
const endlessly = (
  animationDuration: `${number}s`,
  animationName: Motion["animationName"],
  others: Motion | object = {},
) =>
  ({
    animationName,
    animationDuration,
    animationIterationCount: "infinite",
    animationTimingFunction: "ease-in-out",
    ...others,
  }) as Motion;

/**
 * Linear, since easing would slow the arrows down at the end of each round. 360 degrees looks the
 * same as 0, so the restart doesn't show.
 */
const turning = endlessly(
  "14s",
  { from: { transform: [{ rotate: "0deg" }] }, to: { transform: [{ rotate: "360deg" }] } },
  { animationTimingFunction: "linear" },
);
/**
 * Alternating plays every second run backwards; without it the card would jump from 1.5% to -1.5%
 * at each restart.
 */
const floating = endlessly(
  "3s",
  { from: { transform: [{ translateY: "-1.5%" }] }, to: { transform: [{ translateY: "1.5%" }] } },
  { animationDirection: "alternate" },
);
/**
 * Pops up past its full size at 12% (0.48 s of 4 s), settles by 18% and stays until 90% (3.6 s).
 * It ends at scale 0, where it begins, so the loop has no jump. The layer's `around` must lie on
 * the centre of the shape, else the shape slides while it grows.
 */
const confirming = endlessly("4s", {
  "0%": { transform: [{ scale: 0 }] },
  "12%": { transform: [{ scale: 1.15 }] },
  "18%": { transform: [{ scale: 1 }] },
  "90%": { transform: [{ scale: 1 }] },
  "100%": { transform: [{ scale: 0 }] },
});

/** An identity card that comes back to its owner. */
function Restoration() {
  // The badge comes last, so that it covers the card's lower right corner. Its pivot must move
  // with it: in a scene of 240 by 160, 67.5% of each side is 162 and 108, the centre of its
  // circle.
  const { line, paper, soft, accent, good } = useInks();
  return (
    <AnimatedScene>
      <Layer motion={turning}>
        <G fill="none" stroke={accent} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
          <Path d="M60.5 57A64 64 0 0 1 178 53M179.5 103A64 64 0 0 1 62 107" />
          <Path d="M181.5 37.5L179 54L162.5 50.5M58.5 122.5L61 106L77.5 109.5" />
        </G>
      </Layer>
      <Layer motion={floating}>
        <Rect x={76} y={51} width={88} height={58} rx={8} fill={paper} stroke={line} strokeWidth={3.5} />
        <Circle cx={97} cy={72} r={7.5} fill={accent} />
        <Path d="M84.5 95a12.5 12.5 0 0 1 25 0z" fill={accent} />
        <Path d="M120 69H150M120 80H150M120 91H138" stroke={soft} strokeWidth={4.5} strokeLinecap="round" />
      </Layer>
      <Layer motion={confirming} around="67.5% 67.5%">
        <Circle cx={162} cy={108} r={14} fill={good} stroke={paper} strokeWidth={3} />
        <Path d="M155.5 108.5L160 113L168.5 103.5" {...tick} />
      </Layer>
    </AnimatedScene>
  );
}

/**
 * Shared by the card's badge and the phone's shield; the shield sets a wider stroke after
 * spreading it. `as const` keeps "round" a literal, as the line cap and join props require.
 */
const tick = {
  fill: "none",
  stroke: Colors.white,
  strokeWidth: 3.5,
  strokeLinecap: "round",
  strokeLinejoin: "round",
} as const;

/**
 * Starts small and ends fully transparent, so the jump back isn't seen. At 0.45 the rings have
 * radii of 31.5 and 24.3, which the disc of radius 40 drawn over them hides.
 */
const spreading = endlessly(
  "4s",
  {
    from: { opacity: 0.9, transform: [{ scale: 0.45 }] },
    to: { opacity: 0, transform: [{ scale: 1.1 }] },
  },
  { animationTimingFunction: "ease-out" },
);
/**
 * The swings shrink from 11 to 9 to 6 degrees within the first 30%, or 1.2 s, and the bell then
 * rests for the other 2.8 s of the cycle.
 */
const ringing = endlessly("4s", {
  "0%": { transform: [{ rotate: "0deg" }] },
  "6%": { transform: [{ rotate: "11deg" }] },
  "14%": { transform: [{ rotate: "-9deg" }] },
  "22%": { transform: [{ rotate: "6deg" }] },
  "30%": { transform: [{ rotate: "0deg" }] },
  "100%": { transform: [{ rotate: "0deg" }] },
});

/** A bell that rings in the middle of what it watches. */
function MonitorAlert() {
  // The second ring's delay of -2s starts it halfway through its 4 s, so the rings follow each
  // other from the first moment. The bell turns about a point near its top, not its middle, as if
  // it hung there. The dot shares the bell's 4 s and so appears at the same point of every swing.
  const { line, paper, soft, accent } = useInks();
  return (
    <AnimatedScene>
      <Layer motion={spreading}>
        <Circle cx={120} cy={80} r={70} fill="none" stroke={accent} strokeWidth={3} />
      </Layer>
      <Layer motion={{ ...spreading, animationDelay: "-2s" }}>
        <Circle cx={120} cy={80} r={54} fill="none" stroke={accent} strokeWidth={3} />
      </Layer>
      <Layer>
        <Circle cx={120} cy={80} r={40} fill={paper} stroke={soft} strokeWidth={3} />
      </Layer>
      <Layer motion={ringing} around="50% 35%">
        <Path d="M113.5 98.5a6.5 6.5 0 0 0 13 0z" fill={accent} />
        <Path
          d="M120 57.5a3 3 0 0 1 3 3v1.2c7 1.3 12 7.3 12 14.8v9l4.5 6.5a2 2 0 0 1 -1.7 3.1H102.2a2 2 0 0 1 -1.7 -3.1L105 85.5v-9c0 -7.5 5 -13.5 12 -14.8v-1.2a3 3 0 0 1 3 -3z"
          fill={line}
        />
      </Layer>
      <Layer motion={confirming} around="57.5% 39%">
        <Circle cx={138} cy={62.5} r={9} fill={sun} stroke={paper} strokeWidth={3} />
      </Layer>
    </AnimatedScene>
  );
}

/**
 * The line is drawn where its way down ends, at y 126. In a layer 160 high, -60% lifts it by 96,
 * so it sets out at y 30. It fades out by 60% and stays unseen while it goes back to the top.
 */
const scanning = endlessly("5s", {
  "0%": { opacity: 0, transform: [{ translateY: "-60%" }] },
  "10%": { opacity: 1, transform: [{ translateY: "-57%" }] },
  "50%": { opacity: 1, transform: [{ translateY: "0%" }] },
  "60%": { opacity: 0, transform: [{ translateY: "2%" }] },
  "100%": { opacity: 0, transform: [{ translateY: "2%" }] },
});
/**
 * Threats fade in while they approach, stand still from 30% to 45% and fade out on the way back.
 * `from` is the offset they come from, negative for the left side and positive for the right. The
 * 5 s match those of scanning, so both begin each cycle together.
 */
const repelled = (from: `${number}%`) =>
  endlessly("5s", {
    "0%": { opacity: 0, transform: [{ translateX: from }] },
    "30%": { opacity: 1, transform: [{ translateX: "0%" }] },
    "45%": { opacity: 1, transform: [{ translateX: "0%" }] },
    "60%": { opacity: 0, transform: [{ translateX: from }] },
    "100%": { opacity: 0, transform: [{ translateX: from }] },
  });

/** A phone that is scanned and keeps threats out. */
function Phone() {
  // Each pair of threats comes to rest beside the phone, whose body spans x 84 to 156, and the
  // sign of its offset has to fit its side. The scan line is the last layer, so that it passes
  // over the shield.
  const { line, paper, soft, accent, good } = useInks();
  return (
    <AnimatedScene>
      <Layer motion={repelled("-9%")}>
        <Threat x={52} y={52} />
        <Threat x={44} y={108} />
      </Layer>
      <Layer motion={repelled("9%")}>
        <Threat x={188} y={52} />
        <Threat x={196} y={108} />
      </Layer>
      <Layer>
        <Rect x={84} y={12} width={72} height={136} rx={12} fill={paper} stroke={line} strokeWidth={3.5} />
        <Path d="M112 22H128" stroke={soft} strokeWidth={4} strokeLinecap="round" />
        <Path d="M120 53L142 61V79C142 93 133 102.5 120 107C107 102.5 98 93 98 79V61Z" fill={good} />
        <Path d="M110.5 80L117.5 87L130.5 72.5" {...tick} strokeWidth={4.5} />
      </Layer>
      <Layer motion={scanning}>
        <Path d="M88 126H152" stroke={accent} strokeWidth={3} strokeLinecap="round" />
      </Layer>
    </AnimatedScene>
  );
}

/**
 * Drawn around the origin, so that x and y place its middle. The mark's dot is a line only 0.1
 * long, which its round caps turn into a visible point.
 */
const Threat = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x}, ${y})`}>
    <Path d="M0 -9L10.5 9H-10.5Z" fill={sun} stroke={sun} strokeWidth={4} strokeLinejoin="round" />
    <Path d="M0 -3.5V2.5M0 6.5V6.6" stroke="#4A3300" strokeWidth={2.8} strokeLinecap="round" />
  </G>
);

/** The moving pictures of the landing page's cards. */
export const onboardingAnimations = { restorationJson: Restoration, monitorAlertJson: MonitorAlert, phone: Phone };
