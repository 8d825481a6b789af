/** Ids and flags come as numbers or as texts, from links always as texts. 0 is a real id. */
export type Id = number | string

export const int = (value: unknown) => parseInt(String(value), 10)

/** The server's yes; its no is 2, seldom 0. */
export const isOne = (value: unknown) => String(value) === '1'
