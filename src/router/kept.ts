/** By their keys, the screens on which something is written that is neither sent nor given up. */
export const written = new Set<string | undefined>()

/** Those that their user is at while a link or notification opens something. */
export const inUse = new Set<string | undefined>()

/** Only itself and the way home close it: what would go back past it opens above. */
export const isKept = ({ key }: { key: string }) => written.has(key) || inUse.has(key)
