/*
 * Edits the descriptive part of a larger form for goods or a service and hands the result back
 * through `returnData`, without sending anything itself. Stored values are first brought into one
 * shape for editing: the cover becomes a list of at most one picture, and the details become
 * blocks with neutral field names. `handBack` turns both round again, with the field names that
 * the kind of shop calls for.
 */
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { DetailBlocks } from '@/components/forms/DetailBlocks'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import type { DetailBlock } from '@/components/media/DetailBlockItem'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useSubform } from '@/hooks/useEditForm'
import { listOf, type Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'

/** As the server names its fields: it has other names for services. */
interface StoredBlock {
  /**
   * A block is filled under the `goods_` names or the `service_` names, depending on what is sold,
   * so all of them are optional.
   */
  goods_desc?: string
  service_desc?: string
  goods_pic?: string[]
  service_pic?: string[]
}

/** The part of a form that shows what is sold. */
interface Presentation {
  goods_label: string
  buy_notice: string
  cover_pic: string
  banner_pic: string[]
  detail: (StoredBlock & DetailBlock)[]
}

/**
 * `info` gives the starting values and `returnData` takes the edited ones. `type` settles the
 * wording of the labels and the names of the stored fields.
 */
interface Params {
  /** The form that this is a part of. */
  info?: Partial<Presentation> & { goods_name?: string; service_name?: string }
  type?: Id
  returnData(edited: Presentation): void
}

/**
 * The text uses `||`, so an empty `goods_desc` gives way to `service_desc`. The pictures use `??`,
 * so an empty `goods_pic` list counts as an answer and `service_pic` is read only when there is
 * none.
 */
const blockOf = (block: StoredBlock): DetailBlock => ({
  information_text: block.goods_desc || block.service_desc || '',
  information_detail_pic: listOf(block.goods_pic ?? block.service_pic),
})

/** Label, notice, pictures and details of goods or a service, for the form that sends them. */
export default function LocalECommerceEditGoodsInfo({ info = {}, type, returnData }: Params) {
  // `called` is the word for what is sold, used in the titles. `fields` gives the names under
  // which a block's text and pictures are stored.
  const { called, fields } = shopKindOf(type)
  // Without `info` the form starts empty. Each rule pairs a value that must not be empty with the
  // message for when it is. The rule for details asks for at least one block and doesn't look
  // inside it.
  const editing = useSubform({
    empty: {
      goods_label: info.goods_label ?? '',
      buy_notice: info.buy_notice ?? '',
      cover: info.cover_pic ? [info.cover_pic] : [],
      banner_pic: listOf(info.banner_pic),
      blocks: listOf(info.detail).map(blockOf),
    },
    rules: [
      [({ goods_label }) => goods_label, '请输入商品标签！'],
      [({ buy_notice }) => buy_notice, '请输入购买须知！'],
      [({ cover }) => cover.length, '请上传商品封面！'],
      [({ banner_pic }) => banner_pic.length, '请上传商品轮播图！'],
      [({ blocks }) => blocks.length, '请添加商品详情！'],
    ],
    // Takes the only picture out of the cover's list. The remaining fields, label, notice and
    // banner, pass through unchanged in `edited`.
    handBack({ cover: [cover_pic], blocks, ...edited }) {
      // Each block carries its content twice, under the neutral names and under those from
      // `fields`. `blockOf` reads only the stored names, so without them a block would come up
      // empty when the form is opened again.
      const detail = blocks.map((block) => ({
        ...block,
        [fields.text]: block.information_text,
        [fields.pictures]: block.information_detail_pic,
      }))
      returnData({ ...edited, cover_pic, detail })
    },
  })
  // `typed` and `pictures` connect a field to its input by name. The blocks have no such helper
  // and go through `change` with a function of the current form, so that each edit builds on the
  // latest blocks.
  const { form, change, typed, pictures } = editing

  return (
    <FormPage editing={editing}>
      <FormRow title={`${called}名称：`}>{info.goods_name || info.service_name}</FormRow>
      <FormPart title={`${called}标签：`}>
        <CountedTextArea title="请输入标签..." maxLength={200} {...typed('goods_label')} />
      </FormPart>
      <FormPart title="购买须知：">
        <CountedTextArea title="请输入内容..." maxLength={350} {...typed('buy_notice')} />
      </FormPart>
      <FormPart title={`${called}封面：`} hint="不超过10M">
        <MultiImageUploader maxLength={1} {...pictures('cover')} />
      </FormPart>
      <FormPart title={`${called}轮播图：`} hint="不超过10M">
        <MultiImageUploader numShow {...pictures('banner_pic')} />
      </FormPart>
      <DetailBlocks blocks={form.blocks} change={(to) => change(({ blocks }) => ({ blocks: to(blocks) }))} />
    </FormPage>
  )
}
