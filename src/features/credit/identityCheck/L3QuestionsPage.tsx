import { NotAvailableYet } from "@/features/NotAvailableYet";

export function L3QuestionsPage() {
  return <NotAvailableYet />;
}
