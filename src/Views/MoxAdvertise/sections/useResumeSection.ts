import type { Answer } from '@/api/client/operation'
import { useEditForm } from '@/hooks/useEditForm'
import type { OneRecord } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'

/** With these every form of a section is opened. */
export interface SectionParams {
  resume_id: Id
  /** A `ResumeKind`. */
  type: Id
  /** The entry to be edited. */
  id?: Id
}

/** How the server finds an entry. */
interface Key {
  id?: Id
  resume_id?: Id
}

interface Section<Fields, Shown, Entry> {
  /** What is sent. */
  empty: Fields
  /** What the form holds beside that, as the names of what is sent by its id. */
  shown?: Shown
  /** The entry's id, unless it says otherwise. */
  by?: Key
  /** The entry as the server keeps it. */
  load?(by: Key): Promise<Answer<Entry>>
  toForm?(entry: Partial<Entry>): Partial<Fields & Shown>
  add(fields: Fields & { resume_id: Id }): Promise<Answer>
  edit(fields: Fields & Key): Promise<Answer>
}

/** For who reads that it is saved, before the form goes. */
const READING = 200

/** For the form of a résumé's section, spread into its `Page`: adds an entry or edits one. */
export const useResumeSection = <
  Fields extends object,
  Shown extends object = object,
  Entry extends OneRecord = Fields,
>(
  { resume_id, id }: SectionParams,
  { empty, shown, by = { id }, load, toForm, add, edit }: Section<Fields, Shown, Entry>,
) =>
  useEditForm(
    {
      empty: { ...empty, ...shown } as Fields & Shown,
      load: id && load ? () => load(by) : undefined,
      toForm,
      save(form) {
        const names = Object.keys(empty) as (keyof Fields)[]
        const fields = Object.fromEntries(names.map((name) => [name, form[name]])) as Fields
        return id ? edit({ ...by, resume_id, ...fields }) : add({ resume_id, ...fields })
      },
      after(_, leave) {
        toast('提交成功')
        setTimeout(leave, READING)
      },
    },
    [id],
  )
