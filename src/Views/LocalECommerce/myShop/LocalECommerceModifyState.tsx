/*
 * Edits whether a shop is open or paused, and for what reason. The route's params seed the form in
 * `useEditForm`, the choices made there decide which further fields are drawn, and saving goes
 * through the kind of shop that `fromPage` names, so one page can serve more than one kind.
 */
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { useEditForm } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'
import { BusinessStatus } from '@/utils/numberings'
import { ShopOptionLists } from '@/utils/ShopOptionLists'
import { int, type Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'

/**
 * Mustn't be empty: the id of its first entry is what the form starts with when the shop has no
 * reason.
 */
const REASONS = ShopOptionLists.businessStatusList
/**
 * The id among `REASONS` that wants words of its own: it alone shows the text area and lets
 * `content` go out.
 */
const OTHER = 3

interface Params {
  /** The `comeType` of a kind of shop. */
  fromPage?: Id
  business_status?: Id
  suspend_business_reason?: Id
  suspend_business_content?: string
}

/** Opens a shop's business, or pauses it. */
export default function LocalECommerceModifyState({ fromPage, ...present }: Params) {
  // `||` also replaces a 0, so a shop with neither status nor reason starts as open with the first
  // reason, while `??` keeps a content that is empty.
  const editing = useEditForm({
    empty: {
      status: int(present.business_status) || BusinessStatus.open,
      reason: int(present.suspend_business_reason) || REASONS[0].id,
      content: present.suspend_business_content ?? '',
    },
    // The form may still hold words typed before another reason was chosen. They are dropped here:
    // a pause for a reason other than 3 sends the status and the reason alone.
    save: ({ status, reason, content }) =>
      shopKindOf(fromPage).setStatus({
        business_status: status,
        suspend_business_reason: status === BusinessStatus.paused ? reason : undefined,
        // Unlike the reason, the words also go out when the shop opens.
        suspend_business_content: reason === OTHER ? content : undefined,
      }),
    after(_, leave) {
      toast('修改成功')
      leave()
    },
  })
  const { status, reason } = editing.form

  return (
    <FormPage editing={editing} title="确定">
      <FormRow title="营业状态">
        <Radios>
          <Radio label="营业中" {...editing.choice('status', BusinessStatus.open)} />
          <Radio label="暂停营业" {...editing.choice('status', BusinessStatus.paused)} />
        </Radios>
      </FormRow>
      {status === BusinessStatus.paused && (
        <FormPart title="请输入暂停营业缘由">
          <Radios>
            {REASONS.map(({ id, name }) => (
              <Radio key={id} label={name} {...editing.choice('reason', id)} />
            ))}
          </Radios>
        </FormPart>
      )}
      {status === BusinessStatus.paused && reason === OTHER && (
        <CountedTextArea title="输入内容......" maxLength={200} {...editing.typed('content')} />
      )}
    </FormPage>
  )
}
