import { StyleSheet, View } from 'react-native'
import { isLost, quietly, tellFailure } from '../../../api/client/ApiClient'
import type { Answer } from '../../../api/client/operation'
import { CommonApi } from '../../../api/CommonApi'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { AgreementTick } from '../../../components/agreement/AgreementTick'
import { Text } from '../../../components/basics/Text'
import { proveName } from '../../../components/dialogs/proveName'
import { FormPage } from '../../../components/forms/FormPage'
import { FormPart } from '../../../components/forms/FormPart'
import { FormRow } from '../../../components/forms/FormRow'
import { PhoneRow } from '../../../components/forms/PhoneField'
import { TextField } from '../../../components/forms/TextField'
import { TextPanel } from '../../../components/forms/TextPanel'
import { TextRow } from '../../../components/forms/TextRow'
import { Photo } from '../../../components/media/Picture'
import { PlaceLink } from '../../../components/pickers/TripRows'
import { IdentitySides } from '../../../components/upload/CardSide'
import { ImageUploader } from '../../../components/upload/ImageUploader'
import { MultiImageUploader } from '../../../components/upload/MultiImageUploader'
import { VideoUploader } from '../../../components/upload/VideoUploader'
import { useEditForm, type Rule } from '../../../hooks/useEditForm'
import { useScreen } from '../../../hooks/useScreen'
import { visit } from '../../../hooks/visit'
import { NavigationService } from '../../../router/NavigationService'
import { look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../../utils/values'
import { ShopEntryKind } from '../codes'
import { applicationOf, correctionOf, EMPTY, placeFields, toForm, type Form, type ShopRecord } from './application'
import { HoursRow } from './HoursRow'
import { ReviewBanner } from './ReviewBanner'
import { ShopClassRow, TypeRow } from './ShopRows'

const RULES: Rule<Form>[] = [
  [({ is_read }) => is_read === 1, '请同意入驻须知'],
  [({ images }) => images.length, '请上传店铺图片'],
  [({ positive_card }) => positive_card, '请上传身份证正面照片'],
  [({ reverse_card }) => reverse_card, '请上传身份证反面照片'],
]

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
  return wantsNames ? proveName('入驻需要实名认证可发布，现在去实名认证吗？') : true
}

/** What is known of who has never applied. */
async function provedRecord() {
  const proved = await CommonApi.getUserAuthenticationInfo<ShopRecord & { is_auth?: Id }>()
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
    const [mayGoOn, standing, early] = await Promise.all([
      mayEnter(),
      ShopClassifyApi.shopExamineStatusInfo<ShopRecord>(),
      isOne(editType) ? quietly(ShopEntryApi.getEditShopInfo<ShopRecord>) : undefined,
    ])
    if (mayGoOn === false) close()
    if (!mayGoOn) return undefined
    if (standing.code !== 200) return standing
    const hasApplied = isOne(standing.data.is_entry)
    const record = await (hasApplied ? (early ?? ShopEntryApi.getEditShopInfo<ShopRecord>()) : provedRecord())
    return { ...record, data: { ...record.data, ...standing.data } }
  }

  const editing = useEditForm({
    empty: { ...EMPTY, entry_type: int(type) || EMPTY.entry_type },
    load,
    toForm,
    rules: RULES,
    async save(form) {
      const answer = await (isOne(form.onFile.is_entry)
        ? ShopEntryApi.editShopInfo(correctionOf(form))
        : ShopEntryApi.addShopApply(applicationOf(form)))
      if (answer.code === 200 && isOnTop()) await visit(() => NavigationService.navigate('Auditing', { type: 2 }))
      return answer
    },
    after: () => editing.retry(),
    otherwise(answer) {
      tellFailure(answer)
      if (isLost(answer)) editing.retry() // there may be an application now
    },
  })
  const { form, change, typed, pictures, videos } = editing
  const kind = int(form.entry_type) === ShopEntryKind.market ? KINDS.market : KINDS.tradeArea

  return (
    <FormPage editing={editing} title="提交">
      {isOne(form.onFile.is_entry) && <ReviewBanner {...form.onFile} />}
      <FormRow title="店铺logo：">
        <View>
          <Photo uri={form.logo || '/LocalECommerce/user/addLoGo.png'} style={styles.logo} />
          <ImageUploader label="店铺logo" cropping={false} imageAdd={(logo) => change({ logo })} />
        </View>
      </FormRow>
      <TextRow title="店铺名称：" placeholder="必填" {...typed('name')} />
      <PhoneRow title="联系电话：" placeholder="必填" {...typed('phone')} />
      <ShopClassRow form={form} change={change} />
      <FormRow title="入驻类别：">{kind.name}</FormRow>
      <TypeRow form={form} change={change} />
      <HoursRow form={form} change={change} />
      <FormRow title="店铺位置：" right={<PlaceLink onPlace={(place) => change(placeFields(place))} />}>
        <View style={styles.place}>
          {!!form.region_name && (
            <Text numberOfLines={1} style={look.body}>
              {form.province_name}
              {form.city_name}
              {form.region_name}
            </Text>
          )}
          <TextField placeholder="请填写详细地址/街道" {...typed('address_detail')} />
        </View>
      </FormRow>
      <TextPanel title="店铺介绍" placeholder="输入内容..." {...typed('desc')} />
      <FormPart title="店铺环境">
        <MultiImageUploader maxLength={6} numShow cropping={false} {...pictures('images')} />
      </FormPart>
      <FormPart title="视频">
        <VideoUploader maxLength={1} {...videos('video')} />
      </FormPart>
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

const styles = StyleSheet.create({
  logo: { width: SW(120), height: SW(120), marginVertical: SH(12), borderRadius: SW(12) },
  place: { flex: 1, gap: SH(12), paddingVertical: SH(8) },
})
