/** On a phone styles cost nothing until they are used. */
export const makeStylesLate = () => {}
