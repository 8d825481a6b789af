import type { Answer } from '@/api/client/operation'
import type { Choice } from '@/components/pickers/ChoiceChip'
import { rowsOf } from '@/hooks/rows'
import { int, type Id } from '@/utils/values'
import { options } from './options'

/** What stands behind "更多": a choice, and the field of the record `more` in which it is sent. */
export interface MoreChoice extends Choice {
  field: string
}
export type MoreRecord = Record<string, Id>

export const more = {
  education: { ...options.education, field: 'education_id' },
  experience: { ...options.experience, field: 'experience_id' },
  reportDuty: { ...options.reportDuty, field: 'report_duty_id' },
  sex: { ...options.sex, field: 'sex' },
  updateTime: { ...options.updateTime, field: 'update_time_id' },
  nature: { ...options.nature, label: '企业性质', field: 'company_quailty_id' },
  scale: { ...options.scale, label: '企业规模', field: 'company_scale_id' },
}

/** With the options of the server's list. */
export type MoreGroup = MoreChoice & { options: Record<string, Id>[] }

/** Asks for all their options at once. */
export async function groupsOf(choices: MoreChoice[]): Promise<Answer<MoreGroup[]>> {
  const answers = await Promise.all(choices.map(({ load }) => load()))
  const refused = answers.find(({ code }) => code !== 200)
  const groups = choices.map((choice, i) => ({ ...choice, options: rowsOf(answers[i]) }))
  return { ...(refused ?? answers[0]), data: groups, list: groups }
}

/** The choices that are shown, and an empty text for each of the others. */
export const moreOf = (all: MoreChoice[], shown: MoreChoice[] = [], chosen: MoreRecord = {}): MoreRecord =>
  Object.fromEntries(all.map((one) => [one.field, (shown.includes(one) ? chosen[one.field] : undefined) ?? '']))

const PAGE = [more.education, more.experience, more.sex, more.updateTime, more.nature, more.scale]

/** Of the page behind "更多". Part-time work asks for neither education nor experience. */
export const pageChoices = (type?: Id) => (int(type) === 2 ? PAGE.slice(2) : PAGE)
