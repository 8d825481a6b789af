/*
 * Runs the entry form for a shop with goods, both for a first application and for correcting one.
 * Loading finds out whether the user may go on and whether an application exists, then merges its
 * status into the shop on file or into the proved details. That merged record is the form's
 * `onFile`, which chooses between adding and editing and feeds the review banner. After a save the
 * user visits the 'Auditing' page, and the form is loaded again.
 */
import { isLost, quietly, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { proveName } from '@/components/dialogs/proveName'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { isFeeDue } from '@/components/payment/sellerDues'
import { ShopClassRow } from '@/components/pickers/ShopClassRow'
import { IdentitySides } from '@/components/upload/CardSide'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm, type Rule } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { visit } from '@/hooks/visit'
import { NavigationService } from '@/router/NavigationService'
import { ModuleType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { ShopEntryKind } from '../codes'
import { applicationOf, correctionOf, EMPTY, toForm, type Form, type ShopRecord } from './application'
import { HoursRow } from './HoursRow'
import { ReviewBanner } from './ReviewBanner'
import { AboutParts, PlaceRow, TypeRow, WhoRows } from './ShopRows'

/**
 * The texts are what the user reads when a rule fails. Both sides of the identity card are
 * required, and any non-empty value passes.
 */
const RULES: Rule<Form>[] = [
  [({ is_read }) => is_read === 1, '请同意入驻须知'],
  [({ images }) => images.length, '请上传店铺图片'],
  [({ positive_card }) => positive_card, '请上传身份证正面照片'],
  [({ reverse_card }) => reverse_card, '请上传身份证反面照片'],
]

/**
 * The kind changes only words: the category and the title over the licence pictures. Both kinds
 * store these in `license_pic`.
 */
const KINDS = {
  tradeArea: { name: 'Ovani商圈', licence: '营业执照' },
  market: { name: 'Ovani大集', licence: '资质照片' },
}

/** The `shop_is_auth` of a platform where nobody has to prove their name, and the `is_auth` of who hasn't. */
const NO = 2

/** Whether the user may go on. Ends with nothing when the server doesn't tell. */
async function mayEnter() {
  const platform = await quietly(() => RecruitmentApi.commonGetHideInfo<{ shop_is_auth?: Id } | null>())
  const wantsNames = platform?.code === 200 && int(platform.data?.shop_is_auth) !== NO
  // With `shop_is_auth` 2 the answer is true at once and no dialog is involved; with 1 it is up to
  // `proveName`.
  return wantsNames ? proveName('入驻需要实名认证可发布，现在去实名认证吗？') : true
}

/** What is known of who has never applied. */
async function provedRecord() {
  const proved = await CommonApi.getUserAuthenticationInfo<ShopRecord & { is_auth?: Id }>()
  // For a user without a proved name the data is emptied but the answer itself kept, so its code
  // still tells that the request went through.
  return int(proved.data?.is_auth) === NO ? { ...proved, data: {} } : proved
}

interface Params {
  /** A `ShopEntryKind`. That of an application on file holds. */
  type?: Id
  /** 1: there is one, so that it can be asked for at once. */
  editType?: Id
}

/** Somebody enters with a shop for goods, sees how that was judged, and corrects what they have sent. */
export default function StoreEntry({ type, editType }: Params) {
  const { close, isOnTop } = useScreen()

  async function load(): Promise<Answer<ShopRecord> | undefined> {
    // The shop on file is requested early only when `editType` says there is one, which saves
    // waiting for the status first. Its failure is kept quiet, as it is merely an attempt ahead of
    // time.
    const [mayGoOn, standing, early] = await Promise.all([
      mayEnter(),
      ShopClassifyApi.shopExamineStatusInfo<ShopRecord>(),
      isOne(editType) ? quietly(ShopEntryApi.getEditShopInfo<ShopRecord>) : undefined,
    ])
    // Only an explicit false closes the screen; an empty result ends the load and leaves it open.
    if (mayGoOn === false) close()
    if (!mayGoOn) return undefined
    if (standing.code !== 200) return standing
    // The server's status alone decides here. `editType` merely hastens the request, so a wrong 1
    // costs one unused answer.
    const hasApplied = isOne(standing.data.is_entry)
    // Uses the early answer if there is one and asks now if not. Who has never applied starts from
    // the proved details.
    const record = await (hasApplied ? (early ?? ShopEntryApi.getEditShopInfo<ShopRecord>()) : provedRecord())
    // The status is spread last, so that its fields win over older ones in the record.
    return { ...record, data: { ...record.data, ...standing.data } }
  }

  // `type` only sets the starting kind; a missing one, or one that comes to 0, leaves the default.
  const editing = useEditForm({
    empty: { ...EMPTY, entry_type: int(type) || EMPTY.entry_type },
    load,
    toForm,
    rules: RULES,
    // A correction sends the fields that the record names or the user has filled in, whereas a
    // first application names them all.
    save: (form) =>
      isOne(form.onFile.is_entry)
        ? ShopEntryApi.editShopInfo(correctionOf(form))
        : ShopEntryApi.addShopApply(applicationOf(form)),
    async after() {
      // A user who has left the screen while the request ran isn't pulled to another page.
      if (isOnTop()) await visit(() => NavigationService.navigate('Auditing', { type: 2 }))
      // Comes after the visit, so the form shows what was judged or paid meanwhile. It also brings
      // the new `is_entry`: without it a second save would apply again instead of correcting.
      editing.retry()
    },
    otherwise(answer) {
      tellFailure(answer)
      if (isLost(answer)) editing.retry() // there may be an application now
    },
  })
  const { form, change, pictures } = editing
  // Anything but the market counts as a trade area, so an unknown kind still has a name and a
  // title.
  const kind = int(form.entry_type) === ShopEntryKind.market ? KINDS.market : KINDS.tradeArea

  // The banner appears as soon as there is an application, whatever its status, because it also
  // has to tell of a fee that is due.
  return (
    <FormPage editing={editing} title="提交">
      {isOne(form.onFile.is_entry) && (
        <ReviewBanner entry={form.onFile} isDue={isFeeDue(ModuleType.shops, form.onFile)} />
      )}
      <WhoRows {...editing} />
      <ShopClassRow title="店铺分类：" placeholder="选择分类" form={form} change={change} />
      <FormRow title="入驻类别：">{kind.name}</FormRow>
      <TypeRow form={form} change={change} />
      <HoursRow form={form} change={change} />
      <PlaceRow {...editing} placeholder="请填写详细地址/街道" />
      <AboutParts {...editing} />
      <FormPart title={kind.licence}>
        <MultiImageUploader maxLength={6} cropping={false} {...pictures('license_pic')} />
      </FormPart>
      <FormPart title="法人身份证">
        <IdentitySides form={form} change={change} />
      </FormPart>
      <AgreementTick title="入驻须知" comeType={2} is_read={form.is_read} readFn={(is_read) => change({ is_read })} />
    </FormPage>
  )
}
