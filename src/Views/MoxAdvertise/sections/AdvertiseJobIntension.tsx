import { ResumeKind } from '../../../utils/numberings'
import { int } from '../../../utils/values'
import { FullTimeIntention } from './FullTimeIntention'
import { PartTimeIntention } from './PartTimeIntention'
import type { SectionParams } from './useResumeSection'

/** What work somebody looks for. */
export default function AdvertiseJobIntension(params: SectionParams) {
  const isPartTime = int(params.type) === ResumeKind.partTime || int(params.type) === ResumeKind.quick
  return isPartTime ? <PartTimeIntention {...params} /> : <FullTimeIntention {...params} />
}
