import { present } from '../../hooks/present'
import type { Id } from '../../utils/values'
import { AgreementReadDialog } from './AgreementReadDialog'

/** Within a deed: whether the user has read this agreement of the errands to its end, and agreed. */
export const askAgreement = (type: Id) =>
  present<boolean>(
    (answer) => (
      <AgreementReadDialog modalVisible type={type} clickAgree={() => answer(true)} clickCancel={() => answer(false)} />
    ),
    false,
  )
