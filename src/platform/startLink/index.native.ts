/** A phone tells only later, when the home is drawn already. */
export const isStartedByLink: boolean = false
