import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '../../../api/client/operation'
import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { HousePublishApi } from '../../../api/HousePublishApi'
import { AgreementTick } from '../../../components/agreement/AgreementTick'
import { FormFieldTitle } from '../../../components/forms/FormFieldTitle'
import { FormPage } from '../../../components/forms/FormPage'
import { FormRow } from '../../../components/forms/FormRow'
import { TextPanel } from '../../../components/forms/TextPanel'
import { TextRow } from '../../../components/forms/TextRow'
import { ChoiceRow } from '../../../components/pickers/ChoiceRow'
import { VideoUploader } from '../../../components/upload/VideoUploader'
import { t } from '../../../i18n'
import { color } from '../../../styles'
import { HouseListKind } from '../../../utils/numberings'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
import { factsOf, fittings, floors, industry, labels, lease, payWays, transferType } from './choices'
import { ContactRows } from './ContactRows'
import { empty, fieldsOf, formOf, type ListingKind } from './listings'
import {
  ChoiceChips,
  DealRow,
  isForSale,
  LayoutRow,
  NumberRow,
  Pictures,
  PlaceRow,
  PrivacyRow,
  SizeRow,
  StreetRow,
  Words,
  type Editing,
} from './listingRows'
import { useEntrustOffer } from './useEntrustOffer'
import { usePublishForm } from './usePublishForm'

interface Props {
  kind: ListingKind
  /** Of a commercial home: 1 shop, 2 office, 3 factory. */
  use?: Id
  /** Of the listing to be edited. */
  id?: Id
}

const ADD: Record<ListingKind, (fields: object) => Promise<Answer<never>>> = {
  [HouseListKind.secondHandHome]: HousePublishApi.addSecondHouse,
  [HouseListKind.rental]: HousePublishApi.addLeaseHouse,
  [HouseListKind.commercial]: HousePublishApi.addBusinessHouse,
  [HouseListKind.transfer]: HousePublishApi.addBusinessTransfer,
}

/** `publish_type`, but for commercial homes: their own has priority. */
const NEW = 1
const EDITED = 2

/** Publishes a home or a shop, or edits one. */
export function ListingForm({ kind, use, id }: Props) {
  const editing = usePublishForm({
    kind,
    id,
    empty,
    load: () => HouseAgencyApi.getEditMyHouseInfo<object>({ id, type: kind }),
    toForm: (record) => formOf(kind, record),
    rules: [[({ is_read }) => is_read === 1, '请阅读并同意Ovani房产发布须知！']],
    fields: (form) => fieldsOf(kind, form),
    add: (fields) => ADD[kind]({ publish_type: NEW, type: use, ...fields }),
    edit: (fields) => HouseAgencyApi.editMyHouse({ publish_type: EDITED, type: kind, ...fields }),
    sellsEdits: true,
  })
  useEntrustOffer(!id)
  const { is_read } = editing.form
  const listing = { ...editing, kind, use }

  return (
    <FormPage editing={editing} title={id ? '保存' : t('upload')}>
      {ROWS.map(([kinds, draw], i) => kinds.includes(kind) && <Fragment key={i}>{draw(listing)}</Fragment>)}
      <AgreementTick
        title="Ovani房产发布须知"
        comeType={6}
        is_read={is_read}
        readFn={(is_read) => editing.change({ is_read })}
      />
    </FormPage>
  )
}

type Listing = Editing & Pick<Props, 'kind' | 'use'>

const { secondHandHome, rental, commercial, transfer } = HouseListKind
const HOMES = [secondHandHome, rental]
const ALL = [...HOMES, commercial, transfer]

const OPTIONAL = '( 可选填 )'
const PRICE = '请填写(0元表示面议)'

/** From top to bottom, each with the kinds of listing that it belongs to. */
const ROWS: [kinds: ListingKind[], draw: (listing: Listing) => ReactNode][] = [
  [[commercial], (listing) => <DealRow {...listing} />],
  [ALL, ({ typed }) => <TextRow title="标题" {...typed('title')} />],
  [ALL, (listing) => <StreetRow {...listing} />],
  [[...HOMES, commercial], (listing) => <PlaceRow title="具体位置" {...listing} />],
  [[transfer], (listing) => <PlaceRow title="所在位置" {...listing} />],
  [[transfer], ({ named }) => <ChoiceRow {...industry} {...named(...industry.fields)} />],
  [[transfer], ({ named }) => <ChoiceRow {...transferType} {...named(...transferType.fields)} />],

  [ALL, () => <View style={styles.band} />],
  [ALL, (listing) => <Facts {...listing} />],
  [HOMES, (listing) => <LayoutRow {...listing} />],
  [[rental, commercial, transfer], (listing) => !isForSale(listing.form) && <PayWayRow {...listing} />],
  [ALL, (listing) => <FloorRow {...listing} />],
  [[transfer], (listing) => <SizeRow {...listing} />],
  [[transfer], ({ typed }) => <NumberRow title={`客流${OPTIONAL}`} {...typed('guest_flow')} />],
  [ALL, ({ typed }) => <NumberRow title="面积( 平米 )" {...typed('area')} />],
  [[secondHandHome], ({ typed }) => <NumberRow title="售价" placeholder={PRICE} {...typed('price')} />],
  [
    [commercial],
    (listing) => (
      <NumberRow title={isForSale(listing.form) ? '出售' : '租金'} placeholder={PRICE} {...listing.typed('price')} />
    ),
  ],
  [[rental, transfer], ({ typed }) => <NumberRow title="租金" placeholder={PRICE} {...typed('house_rent')} />],
  [[transfer], ({ typed }) => <NumberRow title="转让费" placeholder={PRICE} {...typed('transfer_money')} />],
  [ALL, (listing) => <ContactRows editing={listing} name="username" />],

  [ALL, (listing) => <Pictures title="封面图" name="covers" most={1} {...listing} />],
  [[secondHandHome], (listing) => <Pictures title="户型图" name="model_figure" most={1} {...listing} />],
  [
    [secondHandHome],
    (listing) => <Pictures title="房屋照片( 单张大小不超过是10M,至少一张 )" name="pic" {...listing} />,
  ],
  [[rental, commercial], (listing) => <Pictures title="轮播图" name="pic" {...listing} />],
  [[transfer], (listing) => <Pictures title="店内环境/图片" name="pic" {...listing} />],
  [
    ALL,
    ({ videos }) => (
      <>
        <FormFieldTitle title="视频" />
        <VideoUploader maxLength={1} {...videos('video')} />
      </>
    ),
  ],
  [
    ALL,
    (listing) => (
      <Pictures
        title="视频封面"
        hint={listing.kind === transfer ? OPTIONAL : ''}
        name="video_pic"
        most={1}
        {...listing}
      />
    ),
  ],

  [ALL, () => <View style={styles.band} />],
  [
    ALL,
    ({ typed }) => (
      <TextRow title={`VR网址${OPTIONAL}`} placeholder="请输入VR看房网址" inputMode="email" {...typed('vr_src')} />
    ),
  ],
  [
    [rental, transfer],
    ({ kind, choice }) => <Words {...fittings(kind)} choice={(id) => choice('house_configure_id', id)} />,
  ],
  [ALL, ({ kind, choice }) => <Words {...labels(kind)} choice={(id) => choice('label_ids', id)} />],
  [ALL, ({ typed }) => <TextPanel title="房源描述" placeholder="输入文字描述..." {...typed('desc')} />],
  [ALL, (listing) => <PrivacyRow {...listing} />],
]

/** What is sold has no lease. */
const Facts = (listing: Listing) => (
  <>
    <FormFieldTitle title="房源概况" />
    <ChoiceChips
      {...listing}
      choices={factsOf(listing.kind, listing.use).filter((fact) => fact !== lease || !isForSale(listing.form))}
    />
  </>
)

const PayWayRow = (listing: Listing) => (
  <FormRow title="付款方式">
    <ChoiceChips {...listing} choices={payWays} />
  </FormRow>
)

const FloorRow = (listing: Listing) => (
  <FormRow title="楼层">
    <ChoiceChips {...listing} choices={floors} />
  </FormRow>
)

const styles = StyleSheet.create({
  band: { height: SH(12), marginHorizontal: -SW(30), backgroundColor: color.containerColor },
})
