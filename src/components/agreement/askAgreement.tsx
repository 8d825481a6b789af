import { present } from '../../hooks/present'
import type { ValueOf } from '../../utils/numberings'
import { AgreementReadDialog } from './AgreementReadDialog'

/** What has to be read before an errand is taken, or published. */
export const ErrandAgreement = { taking: 4, publishing: 5 } as const

/** Within a deed: whether the user has read this agreement to its end, and agreed. */
export const askAgreement = (type: ValueOf<typeof ErrandAgreement>) =>
  present<boolean>(
    (answer) => (
      <AgreementReadDialog modalVisible type={type} clickAgree={() => answer(true)} clickCancel={() => answer(false)} />
    ),
    false,
  )
