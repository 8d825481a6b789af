import { BenefitsApi } from '@/api/BenefitsApi'
import { CarApi } from '@/api/CarApi'
import type { Answer } from '@/api/client/operation'
import { useLoad } from '@/hooks/useLoad'
import { int, type Id } from '@/utils/values'

/** An agreement's id at the server, or the operation of a text that has one of its own. */
type Source = number | 'activityRuleInfo' | 'txRuleInfo'

// The three views number the same texts in three ways.
// prettier-ignore
const ISSUES: Record<number, Source> = {
  1: 28, 2: 19, 3: 22, 4: 24, 5: 25, 6: 8, 7: 33, 8: 21, 9: 9, 10: 'activityRuleInfo', 11: 17, 12: 18,
}
// prettier-ignore
const ENTRIES: Record<number, Source> = {
  1: 11, 2: 10, 3: 14, 4: 16, 5: 15, 6: 20, 7: 31, 8: 12, 9: 32, 10: 29, 11: 34, 12: 'txRuleInfo',
  13: 'activityRuleInfo', 14: 39,
}
const ERRANDS: Record<number, Source> = { 1: 24, 2: 25, 3: 21, 4: 22 }

/** The `NoticeIssue` that whoever wants to be a courier has to read. */
export const COURIERS_RULES = 3

export const AgreementKind = {
  NoticeIssue: (type?: Id): Source | undefined => ISSUES[int(type)],
  NoticeEntry: (comeType?: Id) => (typeof comeType === 'number' ? ENTRIES[comeType] : undefined),
  AgreementReadDialog: (type?: Id) => ERRANDS[int(type)] ?? 23,
}

interface Agreement {
  title: string
  content: string
}

function ask(source?: Source) {
  if (!source) return Promise.resolve({ code: 200, data: {} } as Answer<Agreement>)
  return typeof source === 'number'
    ? CarApi.new_Agreement<Agreement>({ scene: source })
    : BenefitsApi[source]<Agreement>()
}

/** A kind that no table knows has an empty text. */
export const useAgreement = (source?: Source) => useLoad(() => ask(source), [source])
