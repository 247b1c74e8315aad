import { Container } from "@/ui/base/Container";
import { SpinnerView } from "./SpinnerView";

/** Stands in the place of a whole page that is on its way to the next one. */
export function SpinnerPage() {
  return (
    <Container screenBackground>
      <SpinnerView centred />
    </Container>
  );
}
