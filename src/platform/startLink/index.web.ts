/** Whether a link has started the app. Its screen will cover the home. */
export const isStartedByLink = !!location.hash
