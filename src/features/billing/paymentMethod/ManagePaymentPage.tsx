import { NotAvailableYet } from "@/features/NotAvailableYet";

export function ManagePaymentPage() {
  return <NotAvailableYet />;
}
