import { NotAvailableYet } from "@/features/NotAvailableYet";

export function OTPPage() {
  return <NotAvailableYet />;
}
