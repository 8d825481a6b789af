/*
 * Runs the entry form for a shop with home services, for a first application as well as for
 * corrections. Loading checks the user's proved name and the state of the application together,
 * then fetches either the shop on file or the user's proved details. The `is_entry` set there
 * decides later whether saving adds or edits. A successful save goes on to settle what is owed,
 * and only then does the form leave; an unpaid or lost one is loaded again.
 */
import { isLost, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { proveName } from '@/components/dialogs/proveName'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { IdentitySides } from '@/components/upload/CardSide'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm, type Rule } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { int, isOne, type Id } from '@/utils/values'
import { EMPTY, serviceApplicationOf, toForm, type Form, type ShopRecord } from './application'
import { HoursRow } from './HoursRow'
import { ReviewBanner } from './ReviewBanner'
import { AboutParts, PlaceRow, WhoRows } from './ShopRows'
import { useServiceDues, type ServiceDues } from './useServiceDues'

/**
 * `is_read` has to be the number 1, not just truthy. For the pictures one is enough.
 */
const RULES: Rule<Form>[] = [
  [({ is_read }) => is_read === 1, '请同意入驻须知'],
  [({ images }) => images.length, '请上传店铺图片'],
]

/** By `entry_type`. */
const FIRM = 1
/**
 * A kind that isn't in the map leaves the row for it empty. Only `FIRM` is asked for a business
 * licence further down.
 */
const KINDS = new Map([
  [FIRM, '企业/个体工商户'],
  [2, '个人商家'],
])

/**
 * Spread into a `ChoiceRow`. The keys say which fields of a loaded row hold its id and its name.
 */
const CLASS = {
  label: '店铺分类：',
  subject: '店铺分类',
  title: '选择分类',
  load: () => FamilyClassifyApi.getShopClassifyList<Record<string, Id>[]>(),
  idKey: 'classify_id',
  nameKey: 'classify_name',
}
/**
 * The list calls the name `type_name`, while the form keeps it as `shop_type_name`; the row below
 * joins the two.
 */
const TYPE = {
  label: '店铺类型：',
  subject: '店铺类型',
  title: '选择类型',
  load: () => FamilyClassifyApi.getShopTypeList<Record<string, Id>[]>(),
  idKey: 'shop_type',
  nameKey: 'type_name',
}

interface Params {
  type?: Id
  /** 1: for the shop where the user works, if not for their own. */
  editType?: Id
}

/** Somebody enters with a shop for home services, sees how that was judged, and corrects what they have sent. */
export default function ReachHomeStoryEntry({ type, editType }: Params) {
  const { close, replace } = useScreen()
  const settle = useServiceDues()

  async function load(): Promise<Answer<ShopRecord> | undefined> {
    // Neither request needs the other's answer, so they run at the same time.
    const [mayGoOn, standing] = await Promise.all([
      proveName('入驻需要实名认证可发布，现在去实名认证吗？'),
      FamilyClassifyApi.getFamilyShopExamineStatus<ShopRecord>(),
    ])
    // False closes the screen. Any other empty result just ends the load with nothing and leaves
    // the screen open.
    if (mayGoOn === false) close()
    if (!mayGoOn) return undefined
    // A refused status becomes the answer of the load itself, so no record is asked for on the
    // strength of it.
    if (standing.code !== 200) return standing
    // `editType` 1 counts as having applied even if the user has no entry of their own, because
    // the shop to edit is then the one they work for.
    const hasApplied = isOne(standing.data.is_entry) || isOne(editType)
    const record = await (hasApplied
      ? FamilyEntryApi.getEditShopInfo<ShopRecord>()
      : CommonApi.getUserAuthenticationInfo<ShopRecord>())
    // The order matters: the status overrides the same fields of the record, and `is_entry` comes
    // last. With `is_entry` 0 from the server and `editType` 1 it ends as 1, so saving edits
    // instead of applying anew.
    return { ...record, data: { ...record.data, ...standing.data, is_entry: hasApplied ? 1 : 0 } }
  }

  // A missing `type`, or one that comes to 0, falls back to the default kind. The days start empty
  // here, whereas `EMPTY` has all seven of them.
  const editing = useEditForm({
    empty: { ...EMPTY, entry_type: int(type) || EMPTY.entry_type, business_date: [] },
    load,
    toForm,
    rules: RULES,
    async save(form) {
      const application = serviceApplicationOf(form)
      const answer = await (isOne(form.onFile.is_entry)
        ? FamilyEntryApi.editShopInfo<ServiceDues>(application)
        : FamilyEntryApi.addShopApply<ServiceDues>(application))
      // Settling starts only after the server has accepted the form. Its outcome is added to the
      // answer, as `after` has no other way to learn it; a refusal passes through unchanged.
      return answer.code === 200 ? { ...answer, isSettled: await settle(answer.data ?? {}) } : answer
    },
    // What is owed can be paid later: by then there is an application, which the form goes on to edit.
    after(answer, leave, { onFile }) {
      if (!('isSettled' in answer && answer.isSettled)) return editing.retry()
      // Staff have no application that could be judged.
      if (!isOne(onFile.is_entry) || int(onFile.examine_status)) return replace('Auditing', { type: 3 })
      // Reached only with an entry on file whose `examine_status` is 0. A first application, or
      // one with any other status, has gone to the 'Auditing' page by now.
      toast(answer.msg)
      leave()
    },
    otherwise(answer) {
      tellFailure(answer)
      // Loading again finds out whether the lost request got through, so that the next save edits
      // that application rather than adding a second one.
      if (isLost(answer)) editing.retry() // there may be an application now
    },
  })
  const { form, change, typed, pictures, named } = editing
  // Taken from the form, not from the `type` parameter, since a loaded record may bring a kind of
  // its own.
  const kind = int(form.entry_type)

  const { examine_status } = form.onFile

  return (
    // Another review begins the page at its top, where it is told.
    <FormPage key={examine_status} editing={editing} title="提交">
      {int(examine_status) > 0 && <ReviewBanner entry={form.onFile} />}
      <WhoRows {...editing} />
      <ChoiceRow {...CLASS} placeholder="选择分类" {...named('classify_id', 'classify_name')} />
      <FormRow title="入驻类别：">{KINDS.get(kind)}</FormRow>
      <ChoiceRow {...TYPE} {...named('shop_type', 'shop_type_name')} />
      <HoursRow form={form} change={change} />
      <NumberRow title="服务半径：" placeholder="单位：公里" {...typed('service_radius')} />
      <PlaceRow {...editing} placeholder="请输入详细地址/街道" street={form.street_name} />
      <AboutParts {...editing} />
      {kind === FIRM && (
        <FormPart title="营业执照">
          <MultiImageUploader maxLength={6} cropping={false} {...pictures('license_pic')} />
        </FormPart>
      )}
      <FormPart title="资质照片">
        <MultiImageUploader maxLength={6} cropping={false} {...pictures('qualification_pic')} />
      </FormPart>
      <FormPart title="法人身份证">
        <IdentitySides form={form} change={change} />
      </FormPart>
      <AgreementTick title="入驻须知" comeType={10} is_read={form.is_read} readFn={(is_read) => change({ is_read })} />
    </FormPage>
  )
}
