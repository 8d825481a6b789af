import { AgreementKind, useAgreement } from '../../../components/agreement/agreements'
import type { Id } from '../../../utils/values'
import { AgreementPage } from './components/AgreementPage'

interface Params {
  type: Id
  /** Openers hand these over, but their own box alone decides. */
  name?: string
  isAgree?: boolean
  changeAgreement?(isAgree: boolean): void
}

export default function NoticeIssue({ type }: Params) {
  return <AgreementPage {...useAgreement(AgreementKind.NoticeIssue(type))} />
}
