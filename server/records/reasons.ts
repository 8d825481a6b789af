import { TopLevel } from '../answers'

/** The answer that offers these reasons to choose from. */
export const reasonList = (...reasons: string[]) =>
  new TopLevel({ list: reasons.map((reason, place) => ({ id: place + 1, reason })) })
