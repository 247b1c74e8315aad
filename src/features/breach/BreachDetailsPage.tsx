/*
 * Draws the shared NotAvailableYet view and takes no breach.
 */
import { NotAvailableYet } from "@/features/NotAvailableYet";

export function BreachDetailsPage() {
  return <NotAvailableYet />;
}
