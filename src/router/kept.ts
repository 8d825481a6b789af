/**
 * By their keys, the screens that nothing closes but themselves and the way home, as a form that somebody is writing. What
 * would go back past one opens above it.
 */
export const kept = new Set<string | undefined>()
