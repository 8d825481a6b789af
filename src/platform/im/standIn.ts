// What the browser and the local server agree on.
export const SOCKET_PATH = '/im'
export const WELCOME = 'welcome'
/** The code with which the socket closes on a wrong signature. */
export const REFUSED = 4001
