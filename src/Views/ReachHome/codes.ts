/** What the line's home lists. */
export const ListKind = { services: 1, firms: 2, people: 3 }
