import { NotAvailableYet } from "@/features/NotAvailableYet";

export function ServicePaymentPage() {
  return <NotAvailableYet />;
}
