import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { ContactRows } from '@/components/forms/ContactRows'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberFields } from '@/components/forms/NumberFields'
import { NumberRow } from '@/components/forms/NumberRow'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { VideoUploader } from '@/components/upload/VideoUploader'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { color } from '@/styles'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { factsOf, fittings, floors, industry, labels, lease, payWays, transferType } from './choices'
import {
  ChoiceChips,
  DealRow,
  isForSale,
  LayoutRow,
  Pictures,
  PlaceRow,
  PrivacyRow,
  StreetRow,
  Words,
} from './listingRows'
import { empty, fieldsOf, formOf, LISTINGS, type ListingKind, type Sent } from './listings'
import { useEntrustOffer } from './useEntrustOffer'
import { usePublishForm } from './usePublishForm'

interface Props {
  kind: ListingKind
  /** Of a commercial home: 1 shop, 2 office, 3 factory. */
  use?: Id
  /** Of the listing to be edited. */
  id?: Id
}

/** `publish_type`, but for commercial homes: their own has priority. */
const NEW = 1
const EDITED = 2

const OPTIONAL = '( 可选填 )'
const PRICE = '请填写(0元表示面议)'

/** Publishes a home or a shop, or edits one. What its kind has, it shows. */
export function ListingForm({ kind, use, id }: Props) {
  const { sent, add, pictures } = LISTINGS[kind]
  const { replace } = useScreen()
  const { data: user } = useLoad(() => quietly(() => HouseOptionApi.userIdentity<{ user_identity?: Id }>()), [], {
    when: useIsSignedIn(),
  })
  const ownList = ['MyHousing', { first: convert(kind, HouseListKind, HouseRouteKind) }] as const
  const editing = usePublishForm({
    kind,
    id,
    empty,
    load: () => HouseAgencyApi.getEditMyHouseInfo<object>({ id, type: kind }),
    toForm: (record) => formOf(kind, record),
    rules: [[({ is_read }) => is_read === 1, '请阅读并同意Ovani房产发布须知！']],
    add: (form) => orSeePosted(add({ publish_type: NEW, type: use, ...fieldsOf(kind, form) }), ...ownList),
    edit: (form, id) => HouseAgencyApi.editMyHouse({ publish_type: EDITED, type: kind, ...fieldsOf(kind, form), id }),
    sellsEdits: true,
    seeList: () => replace(...ownList),
  })
  useEntrustOffer(!id)

  const { form, change, typed, named, choice, videos } = editing
  const has = (field: Sent) => sent.includes(field)
  const isTransfer = kind === HouseListKind.transfer
  const isSold = isForSale(form)
  const facts = factsOf(kind, use).filter((fact) => fact !== lease || !isSold)

  return (
    <FormPage editing={editing} title={id ? '保存' : t('upload')}>
      {has('deal') && <DealRow choice={(deal) => choice('deal', deal)} />}
      <TextRow title="标题" {...typed('title')} />
      <StreetRow {...editing} />
      <PlaceRow title={isTransfer ? '所在位置' : '具体位置'} {...editing} />
      {isTransfer && <ChoiceRow {...industry} {...named(...industry.fields)} />}
      {isTransfer && <ChoiceRow {...transferType} {...named(...transferType.fields)} />}

      <View style={styles.band} />
      <FormPart title="房源概况">
        <ChoiceChips {...editing} choices={facts} />
      </FormPart>
      {has('layout') && <LayoutRow {...editing} />}
      {has('pay_way') && !isSold && (
        <FormRow title="付款方式">
          <ChoiceChips {...editing} choices={payWays} />
        </FormRow>
      )}
      <FormRow title="楼层">
        <ChoiceChips {...editing} choices={floors} />
      </FormRow>
      {isTransfer && (
        <FormPart title="规格" hint={OPTIONAL}>
          <NumberFields fields={{ 进深: typed('long'), 面宽: typed('width'), 层高: typed('deep') }} />
        </FormPart>
      )}
      {isTransfer && <TextRow title={`客流${OPTIONAL}`} inputMode="numeric" {...typed('guest_flow')} />}
      <NumberRow title="面积( 平米 )" {...typed('area')} />
      {kind === HouseListKind.secondHandHome && <NumberRow title="售价" placeholder={PRICE} {...typed('price')} />}
      {has('deal') && <NumberRow title={isSold ? '出售' : '租金'} placeholder={PRICE} {...typed('price')} />}
      {has('house_rent') && <NumberRow title="租金" placeholder={PRICE} {...typed('house_rent')} />}
      {isTransfer && <NumberRow title="转让费" placeholder={PRICE} {...typed('transfer_money')} />}
      <ContactRows editing={editing} name="username" />

      <Pictures title="封面图" name="covers" most={1} {...editing} />
      {has('model_figure') && <Pictures title="户型图" name="model_figure" most={1} {...editing} />}
      <Pictures title={pictures} name="pic" {...editing} />
      <FormPart title="视频">
        <VideoUploader maxLength={1} {...videos('video')} />
      </FormPart>
      <Pictures title="视频封面" hint={isTransfer ? OPTIONAL : ''} name="video_pic" most={1} {...editing} />

      <View style={styles.band} />
      <TextRow title={`VR网址${OPTIONAL}`} placeholder="请输入VR看房网址" inputMode="email" {...typed('vr_src')} />
      {has('house_configure_id') && <Words {...fittings(kind)} choice={(id) => choice('house_configure_id', id)} />}
      <Words {...labels(kind)} choice={(id) => choice('label_ids', id)} />
      <TextPanel title="房源描述" placeholder="输入文字描述..." {...typed('desc')} />
      {!isOne(user.user_identity) && <PrivacyRow {...editing} />}
      <AgreementTick
        title="Ovani房产发布须知"
        comeType={6}
        is_read={form.is_read}
        readFn={(is_read) => change({ is_read })}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  band: { height: SH(12), marginHorizontal: -SW(30), backgroundColor: color.inputBackground },
})
