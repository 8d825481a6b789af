/*
 * Edits the text and pictures of one block and gives them to the caller through returnData,
 * without any request of its own. useSubform holds the two fields and the rule between them, and
 * the page binds its inputs to them.
 */
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import type { DetailBlock } from '@/components/media/DetailBlockItem'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useSubform } from '@/hooks/useEditForm'
import { listOf } from '@/utils/values'

interface Params {
  /** Without its fields, a new one. */
  info?: DetailBlock
  /** Of the text. */
  maxLength?: number
  /**
   * Gets both parts each time; one that was left out arrives as an empty text or an empty list.
   */
  returnData(text: string, pictures: string[]): void
}

/** One block of a detail, for the form that composes it: a text, pictures or both. */
export default function AddDetaill({ info = {}, maxLength = 2000, returnData }: Params) {
  // The rule passes on any truthy result: no text but two pictures gives 2 and passes, no text and
  // no pictures gives 0 and brings up the message.
  const editing = useSubform({
    empty: {
      information_text: info.information_text ?? '',
      information_detail_pic: listOf(info.information_detail_pic),
    },
    rules: [
      [
        ({ information_text, information_detail_pic }) => information_text || information_detail_pic.length,
        '文字描述和图片描述必须要有一项呀！',
      ],
    ],
    // The list is copied, so the caller gets an array of its own.
    handBack: ({ information_text, information_detail_pic }) =>
      returnData(information_text, [...information_detail_pic]),
  })

  return (
    <FormPage editing={editing}>
      <FormPart title="详细描述：">
        <CountedTextArea title="" height={480} maxLength={maxLength} {...editing.typed('information_text')} />
      </FormPart>
      <FormPart title="图片描述：" hint="不超过10M">
        <MultiImageUploader numShow {...editing.pictures('information_detail_pic')} />
      </FormPart>
    </FormPage>
  )
}
