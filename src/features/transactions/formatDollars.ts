const twoDecimals = new Intl.NumberFormat("en-US", { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "$1,234.50" and "$-20.00", in every language. */
export const formatDollars = (amount: number | string | null | undefined) =>
  `$${twoDecimals.format(Number(amount ?? 0))}`;
