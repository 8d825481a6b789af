/**
 * The screens on which something is written that is neither sent nor given up. Only themselves and the way home close them:
 * what would go back past one opens above it. Who writes there adds an object of their own, as `useScreen` gives, so that
 * of two on one screen neither ends the other's mark.
 */
export const written = new Set<{ key?: string }>()

export const isWritten = ({ key }: { key?: string }) => [...written].some((screen) => screen.key === key)

/** Where the highest of these lies, or -1. */
export const lastWritten = (screens: { key: string }[]) => screens.findLastIndex(isWritten)
