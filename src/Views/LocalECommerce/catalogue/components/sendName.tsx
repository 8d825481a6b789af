import { useState } from 'react'
import type { Answer } from '../../../../api/client/operation'
import { CANCEL_OR_CONFIRM } from '../../../../components/dialogs/confirm'
import { SendingDialog } from '../../../../components/dialogs/SendingDialog'
import { DialogField } from '../../../../components/dialogs/sendNumber'
import { present } from '../../../../hooks/present'
import { toast } from '../../../../platform/overlays'

export interface NameToSend<Made> {
  /** The former name. */
  first?: string
  /** Said while the field is empty. */
  missing: string
  send(name: string): Promise<Answer<Made>>
}

interface Sent<Made> {
  name: string
  made: Made
}

/** Within a deed: asks for a name and sends it. Ends with the name and the answer's data, or with nothing after "取消". */
export const sendName = <Made,>(dialog: NameToSend<Made>) =>
  present<Sent<Made> | undefined>((answer) => <NameDialog {...dialog} onEnd={answer} />, undefined)

function NameDialog<Made>({ first = '', missing, send, onEnd }: NameToSend<Made> & { onEnd(sent?: Sent<Made>): void }) {
  const [name, setName] = useState(first)
  return (
    <SendingDialog
      {...CANCEL_OR_CONFIRM}
      name="添加规格"
      send={async () => (name.trim() ? send(name) : toast(missing))}
      onEnd={(answer) => onEnd(answer && { name, made: answer.data as Made })}
    >
      <DialogField autoFocus aria-label="名称" placeholder="必填" value={name} onChangeText={setName} />
    </SendingDialog>
  )
}
