/**
 * Both insets are zero in a browser, so layouts add nothing.
 */
export const topInset: number = 0
export const bottomInset = 0
