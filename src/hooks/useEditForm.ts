import { useEffect, useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { toast } from '@/platform/overlays'
import { written } from '@/router/kept'
import { isSame, type Id } from '@/utils/values'
import { isUploading } from './uploads'
import { useAction, type Deed } from './useAction'
import { useLoad, type OneRecord } from './useLoad'
import { useScreen } from './useScreen'

/** Whether the form keeps to it, and what the user reads when it doesn't. */
export type Rule<Form> = [keeps: (form: Form) => unknown, otherwise: string]

/** The names of the fields that hold such a value. */
export type NameOf<Form, Value> = { [Name in keyof Form]-?: Form[Name] extends Value ? Name : never }[keyof Form]

/** What a field holds, or where that is a list, one entry of it. */
type One<Value> = Value extends (infer Entry)[] ? Entry : Value

interface Options<Form, Edited extends OneRecord, Saved> {
  empty: Form
  /** The record to be edited. Until it is here, nothing can be saved. Ends with nothing when the screen closes. */
  load?(): Promise<Answer<Edited> | undefined>
  /** What the record lacks stays as in the empty form, and what that lacks is left out. */
  toForm?(edited: Partial<Edited>): Partial<Form>
  /** In the order in which they are checked. The first broken one is shown. */
  rules?: Rule<Form>[]
  /** A deed, as `useAction` takes it: it may ask the user first. */
  save(form: Form): ReturnType<Deed<Saved>>
  /**
   * In place of telling the server's text and leaving, once the form is saved. `leave` closes its screen, even when the
   * user has gone elsewhere by then.
   */
  after?(answer: Saved, leave: () => void, form: Form): void
  /** In place of telling the user why it hasn't been. */
  otherwise?(answer?: Saved): void
}

/**
 * What a form holds, from its first value to its sending; spread it into `Page`. A failure keeps what was typed, other
 * `deps` of the record to be edited begin anew.
 */
export function useEditForm<Form extends object, Edited extends OneRecord, Saved extends Answer>(
  { empty, load, toForm, rules = [], save, after = tellAndLeave, otherwise }: Options<Form, Edited, Saved>,
  deps: unknown[] = [],
) {
  const { data, state, page } = useLoad(() => load!(), deps, { when: !!load })
  const record = JSON.stringify(deps)
  const [changed, setChanged] = useState({ record, fields: {} as Partial<Form> })
  if (changed.record !== record) setChanged({ record, fields: {} })
  const act = useAction()
  const screen = useScreen()
  const unchanged: Form = { ...empty, ...(state === 'ready' && given(toForm?.(data), empty)) }
  const form: Form = { ...unchanged, ...changed.fields }
  /** A function gets the form with every change so far, also those that aren't drawn yet. */
  const change = (fields: Partial<Form> | ((form: Form) => Partial<Form>)) => {
    written.add(screen)
    setChanged((before) => {
      const news = typeof fields === 'function' ? fields({ ...unchanged, ...before.fields }) : fields
      return { ...before, fields: { ...before.fields, ...news } }
    })
  }
  useEffect(() => () => void written.delete(screen), [screen])
  const listOf = (name: keyof Form) => {
    const edit = (to: (list: unknown[]) => unknown[]) => change((now) => ({ [name]: to(now[name] as []) }) as never)
    return {
      append: (entry: unknown) => edit((list) => [...list, entry]),
      remove: (position: number) => edit((list) => list.filter((_, i) => i !== position)),
    }
  }

  const submit = () => {
    if (state === 'loading' || state === 'failed') return
    if (isUploading(screen)) return toast('正在上传，请稍候')
    const broken = rules.find(([keeps]) => !keeps(form))
    if (broken) return toast(broken[1])
    act(
      () => save(form),
      (answer) => {
        written.delete(screen)
        after(answer, screen.close, form)
      },
      otherwise,
    )
  }
  return {
    form,
    change,
    /** For a `TextField`, a `PriceField` or a `TextAreaField`, which hears of changes by another name. */
    typed(name: NameOf<Form, Id>) {
      const onChangeText = (text: string) => change({ [name]: text } as never)
      const getText = ({ nativeEvent }: TextInputChangeEvent) => onChangeText(nativeEvent.text)
      // The server's records have numbers too, and a phone's field shows texts only.
      return { value: String(form[name] ?? ''), onChangeText, getText }
    },
    /**
     * For a `Radio` or a `Chip`. Where the field is a list there may be several, and a second press takes one back. `along`
     * is what else another choice changes.
     */
    choice<Name extends keyof Form>(name: Name, value: One<Form[Name]>, along?: Partial<Form>) {
      const isIt = (other: unknown) => isSame(other, value)
      const chosen = (held: unknown) => {
        if (!Array.isArray(held)) return value
        return held.some(isIt) ? held.filter((other) => !isIt(other)) : [...held, value]
      }
      return {
        isChosen: [form[name]].flat().some(isIt),
        onPress: () => change((now) => ({ ...along, [name]: chosen(now[name]) }) as never),
      }
    },
    /** For a `ChoiceChip`: one field holds the id, another the name, which shows before the list has come. */
    named(id: NameOf<Form, Id>, name: NameOf<Form, string>) {
      const onChoose = (...chosen: [Id, string]) => change({ [id]: chosen[0], [name]: chosen[1] } as never)
      return { value: form[name] as string, onChoose }
    },
    /** For a `MultiImageUploader`: the field is a list of addresses. */
    pictures(name: NameOf<Form, string[]>) {
      const { append, remove } = listOf(name)
      return { imageList: form[name] as string[], imageAdd: append, closeImg: remove }
    },
    /** For a `VideoUploader`: the field is a list of `{ file_path, video_pic }`. */
    videos<Name extends keyof Form>(name: Name) {
      const { append, remove } = listOf(name)
      const videoAdd = (file_path: string, video_pic: string) => append({ file_path, video_pic })
      return { videoList: form[name], videoAdd, closeVideo: remove }
    },
    submit,
    ...page,
  }
}

function tellAndLeave({ msg }: Answer, leave: () => void) {
  toast(msg)
  leave()
}

interface Subform<Form> extends Pick<Options<Form, never, never>, 'empty' | 'rules'> {
  handBack(form: Form): void
}

/** The same for a page of another form, which gets back what it holds and sends it with the rest. */
export function useSubform<Form extends object>({ handBack, ...options }: Subform<Form>) {
  const { close } = useScreen()
  return useEditForm({
    ...options,
    async save(form) {
      handBack(form)
      close()
    },
  })
}

const given = (fields: object = {}, empty: object) =>
  Object.fromEntries(
    Object.entries(fields).filter(([name, value]) => name in empty && value !== undefined && value !== null),
  )
