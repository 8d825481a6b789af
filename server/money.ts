/** Sums are reckoned in whole cents, and answered as texts. */
export const centsOf = (yuan: number | string) => Math.round(Number(yuan) * 100)

/** "59.80" */
export const yuanText = (cents: number) => (cents / 100).toFixed(2)

export const sumOf = <Row>(rows: Row[], valueOf: (row: Row) => number) =>
  rows.reduce((sum, row) => sum + valueOf(row), 0)
