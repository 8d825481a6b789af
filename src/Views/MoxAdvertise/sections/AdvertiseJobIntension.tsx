/*
 * Picks one of two forms by the résumé's kind and hands it the parameters unchanged.
 */
import { isPartTimeResume } from '../codes'
import { FullTimeIntention } from './FullTimeIntention'
import { PartTimeIntention } from './PartTimeIntention'
import type { SectionParams } from './useResumeSection'

/** What work somebody looks for. */
export default function AdvertiseJobIntension(params: SectionParams) {
  // `type` must therefore be passed along.
  return isPartTimeResume(params.type) ? <PartTimeIntention {...params} /> : <FullTimeIntention {...params} />
}
