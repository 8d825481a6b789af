import { useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import type { Answer } from '../api/client/operation'
import { toast } from '../platform/overlays'
import { useAction, type Deed } from './useAction'
import { useLoad, type OneRecord } from './useLoad'
import { useScreen } from './useScreen'

/** Whether the form keeps to it, and what the user reads when it doesn't. */
export type Rule<Form> = [keeps: (form: Form) => unknown, otherwise: string]

interface Options<Form, Edited extends OneRecord, Saved> {
  empty: Form
  /** The record to be edited. Until it is here, nothing can be saved. */
  load?(): Promise<Answer<Edited>>
  /** What the record lacks stays as in the empty form. */
  toForm?(edited: Partial<Edited>): Partial<Form>
  /** In the order in which they are checked. The first broken one is shown. */
  rules?: Rule<Form>[]
  /** A deed, as `useAction` takes it: it may ask the user first. */
  save(form: Form): ReturnType<Deed<Saved>>
  /** It has been saved. `leave` closes the form's screen, even when the user has gone elsewhere by then. */
  after(answer: Saved, leave: () => void): void
  /** In place of telling the user why it hasn't been. */
  otherwise?(answer?: Saved): void
}

/**
 * What a form holds, from its first value to its sending; spread it into `Page`. A failure keeps what was typed, other
 * `deps` of the record to be edited begin anew.
 */
export function useEditForm<Form extends object, Edited extends OneRecord, Saved extends Answer>(
  { empty, load, toForm, rules = [], save, after, otherwise }: Options<Form, Edited, Saved>,
  deps: unknown[] = [],
) {
  const { data, state, reload } = useLoad(load, deps)
  const record = JSON.stringify(deps)
  const [changed, setChanged] = useState({ record, fields: {} as Partial<Form> })
  if (changed.record !== record) setChanged({ record, fields: {} })
  const act = useAction()
  const { close } = useScreen()
  const form: Form = { ...empty, ...(load && state === 'ready' && given(toForm?.(data))), ...changed.fields }
  const change = (fields: Partial<Form>) =>
    setChanged((before) => ({ ...before, fields: { ...before.fields, ...fields } }))

  const submit = () => {
    if (state !== 'ready') return
    const broken = rules.find(([keeps]) => !keeps(form))
    if (broken) return toast(broken[1])
    act(
      () => save(form),
      (answer) => after(answer, close),
      otherwise,
    )
  }
  return {
    form,
    change,
    /** For a `TextField` or a `TextAreaField`, which hears of changes by another name. */
    typed(name: keyof Form) {
      const hear = ({ nativeEvent }: TextInputChangeEvent) => change({ [name]: nativeEvent.text } as never)
      return { value: form[name] as string, onChange: hear, getText: hear }
    },
    submit,
    state,
    retry: reload,
  }
}

const given = (fields: object = {}) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined && value !== null))
