/** Agreed on with the designers: keep also what no screen uses yet. */
export const layout = {
  absolute: 'absolute',
  relative: 'relative',
  around: 'space-around',
  between: 'space-between',
  center: 'center',
  row: 'row',
  col: 'column',
} as const
