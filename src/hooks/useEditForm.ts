import { useRef, useState } from 'react'
import type { NativeSyntheticEvent } from 'react-native'
import { answerOf } from '../api/client/ApiClient'
import type { Answer } from '../api/client/operation'
import { toast } from '../platform/overlays'
import { useLoad } from './useLoad'

/** Whether the form keeps to it, and what the user reads when it doesn't. */
export type Rule<Form> = [keeps: (form: Form) => unknown, otherwise: string]

interface Options<Form, Edited extends object, Request, Saved> {
  empty: Form
  /** The record to be edited. Until it is here, nothing can be saved. */
  load?(): Promise<Answer<Edited>>
  toForm?(edited: Partial<Edited>): Partial<Form>
  /** In the order in which they are checked. The first broken one is shown. */
  rules?: Rule<Form>[]
  toRequest(form: Form): Request
  save(request: Request): Promise<Answer<Saved>>
  /** It has been saved. */
  after(answer: Answer<Saved>): void
}

/** What a form holds, from its first value to its sending; spread it into `Page`. A failure keeps what was typed. */
export function useEditForm<Form extends object, Edited extends object, Request, Saved>({
  empty,
  load,
  toForm,
  rules = [],
  toRequest,
  save,
  after,
}: Options<Form, Edited, Request, Saved>) {
  const { data, state, reload } = useLoad(load)
  const [changed, setChanged] = useState<Partial<Form>>({})
  const isOut = useRef(false)
  const form: Form = { ...empty, ...(load && state === 'ready' && toForm?.(data)), ...changed }
  const change = (fields: Partial<Form>) => setChanged((before) => ({ ...before, ...fields }))

  const submit = async () => {
    if (state !== 'ready' || isOut.current) return
    const broken = rules.find(([keeps]) => !keeps(form))
    if (broken) return toast(broken[1])
    isOut.current = true
    const answer = await answerOf(save(toRequest(form))).finally(() => (isOut.current = false))
    if (answer?.code === 200) after(answer)
  }
  return {
    form,
    change,
    /** For a text field of the kit. */
    typed: (name: keyof Form) => ({
      value: form[name] as string,
      getText: ({ nativeEvent }: NativeSyntheticEvent<{ text: string }>) =>
        change({ [name]: nativeEvent.text } as never),
    }),
    submit: () => void submit(),
    state,
    reload,
  }
}
