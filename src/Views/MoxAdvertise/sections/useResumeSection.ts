import type { Answer } from '../../../api/client/operation'
import { useEditForm } from '../../../hooks/useEditForm'
import type { OneRecord } from '../../../hooks/useLoad'
import { toast } from '../../../platform/overlays'
import type { Id } from '../../../utils/values'

/** With these every form of a section is opened. */
export interface SectionParams {
  resume_id: Id
  /** A `ResumeKind`. */
  type: Id
  /** The entry to be edited. */
  id?: Id
  refreshData?(): void
}

interface Section<Fields, Entry> {
  empty: Fields
  /** The entry as the server keeps it. */
  load?(fields: { id: Id }): Promise<Answer<Entry>>
  toForm?(entry: Partial<Entry>): Partial<Fields>
  add(fields: Fields & { resume_id: Id }): Promise<Answer>
  edit(fields: Fields & { resume_id: Id; id: Id }): Promise<Answer>
}

/** For who reads that it is saved, before the form goes. */
const READING = 200

/** For the form of a résumé's section, spread into its `Page`: adds an entry or edits one. */
export const useResumeSection = <Fields extends object, Entry extends OneRecord = Fields>(
  { resume_id, id, refreshData }: SectionParams,
  { load, add, edit, ...form }: Section<Fields, Entry>,
) =>
  useEditForm(
    {
      ...form,
      load: id && load ? () => load({ id }) : undefined,
      save: (fields) => (id ? edit({ ...fields, resume_id, id }) : add({ ...fields, resume_id })),
      after(_, leave) {
        toast('提交成功')
        setTimeout(() => {
          leave()
          refreshData?.()
        }, READING)
      },
    },
    [id],
  )
