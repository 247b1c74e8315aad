import { NotAvailableYet } from "@/features/NotAvailableYet";

export function PackageDetailsPage() {
  return <NotAvailableYet />;
}
