/** Ids and flags come as numbers or as texts, from links always as texts. 0 is a real id. */
export type Id = number | string

export const int = (value: unknown) => parseInt(String(value), 10)
