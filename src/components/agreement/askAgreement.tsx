import { present } from '@/hooks/present'
import type { ValueOf } from '@/utils/numberings'
import { AgreementReadDialog } from './AgreementReadDialog'

/** What has to be read before an errand is taken or published, or a courier's route. */
export const ErrandAgreement = { route: 1, taking: 4, publishing: 5 } as const

/** Within a deed: whether the user has read this agreement to its end, and agreed. */
export const askAgreement = (type: ValueOf<typeof ErrandAgreement>) =>
  present<boolean>(
    (answer) => (
      <AgreementReadDialog modalVisible type={type} clickAgree={() => answer(true)} clickCancel={() => answer(false)} />
    ),
    false,
  )
