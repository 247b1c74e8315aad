import { Children, cloneElement, isValidElement, type PropsWithChildren, type ReactNode } from "react";

declare module "react" {
  interface Attributes {
    /** Any child may say it: it takes nothing from the themed box around it. No boolean: SVG trees use the name too. */
    override?: unknown;
  }
}

/**
 * The children of a themed box, with the box's own properties laid over theirs: a flag set once on a box colours
 * whatever lies in it, and a box's `viewStyle` replaces that of the boxes directly in it. A child with `override` stays
 * as it is.
 */
export function buildChildren({ children, ...properties }: PropsWithChildren<object>): ReactNode {
  // React counts a reference among the properties; it belongs to the box alone.
  const { ref: _, ...handedDown } = properties as { ref?: unknown };
  return Children.map(children, (child) => {
    if (!isValidElement<{ override?: boolean }>(child) || child.props.override) return child;
    return cloneElement(child, handedDown);
  });
}
