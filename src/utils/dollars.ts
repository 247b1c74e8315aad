/** "$1234.50", in every language. */
export const dollars = (amount: number) => `$${amount.toFixed(2)}`;
