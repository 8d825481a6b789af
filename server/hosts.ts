// Browsers keep the storage of each host name apart, and with it the login. This machine has two names.

/** Where the platform's website lies: its activities and shared pages. */
export const websiteOf = (origin: string) =>
  origin.replace(/localhost|127\.0\.0\.1/, (name) => (name === 'localhost' ? '127.0.0.1' : 'localhost'))

/** Where its shared pages open the app. */
export const appOf = (origin: string) => origin.replace('127.0.0.1', 'localhost')
