/*
 * Lays out the form for a new post, of goods or of a vehicle. The values live in `usePostForm`:
 * rows get theirs through `typed`, `choice`, `pictures` and `videos`, or write with `change`. The
 * route's `type`, the publish type and the negotiable flag decide which rows appear. A wanted post
 * shows no place, address or video, and a negotiable one no price, yet hiding a row doesn't by
 * itself empty its value.
 */
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { Chip } from '@/components/forms/Chip'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { PhoneRow } from '@/components/forms/PhoneField'
import { PriceField } from '@/components/forms/PriceField'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { VideoUploader } from '@/components/upload/VideoUploader'
import { t } from '@/i18n'
import { int, isOne, type Id } from '@/utils/values'
import { GoodsType, PublishType } from '../codes'
import { PostLabels } from './PostLabels'
import { NO_MODEL, usePostForm } from './usePostForm'
import { VehicleRows } from './VehicleRows'

/** The `NoticeIssue` that whoever posts agrees to. */
const POSTING_RULES = 1

/** Puts up something second-hand, for sale or wanted. `type` is a `GoodsType`. */
export default function SmPublish({ type }: { type?: Id }) {
  // Whatever `int` doesn't turn into `GoodsType.cars`, a post of goods comes of it.
  const isVehicle = int(type) === GoodsType.cars
  // Gets one of two known values and not the raw `type`, since it is sent to the server as
  // `goods_type`.
  const editing = usePostForm(isVehicle ? GoodsType.cars : GoodsType.goods)
  // `editing` is also kept whole, as `FormPage` and `VehicleRows` take all of it.
  const { form, change, typed, choice, pictures, videos, agreementTitle } = editing
  // Must agree with the rules in `usePostForm`: the hint that asks for a picture is shown for a
  // sale, and the rule there lets only a wanted post go without one.
  const isSale = form.publish_type === PublishType.sale
  // 1 means negotiable and 2 a price, so the chip turns 1 into 2 and 2 into 1. At 1 the price
  // field is gone, and the rule for the price passes whatever it still holds.
  const isNegotiable = isOne(form.is_meet_discuss)

  // Choosing sale or wanted hands `NO_MODEL` to `choice` as well, so that a vehicle model picked
  // before is cleared with it. The region is kept as a whole object in `place`, of which the row
  // shows just `allAddressInfo`, while the ids in it are what gets sent.
  return (
    <FormPage editing={editing} title={t('sure')}>
      <TextRow title="产品名称：" placeholder="必填" {...typed('goods_name')} />
      <FormRow title="发布类型：">
        <Radios>
          <Radio label="出售" {...choice('publish_type', PublishType.sale, NO_MODEL)} />
          <Radio label="求购" {...choice('publish_type', PublishType.wanted, NO_MODEL)} />
        </Radios>
      </FormRow>
      {isVehicle && <VehicleRows {...editing} />}
      <FormRow
        title="价格："
        right={
          <Chip
            label="面议"
            isChosen={isNegotiable}
            onPress={() => change({ is_meet_discuss: isNegotiable ? 2 : 1 })}
          />
        }
      >
        {!isNegotiable && <PriceField placeholder="选填" {...typed('goods_price')} />}
      </FormRow>
      {/* Each kind of vehicle has labels of its own. */}
      <PostLabels
        key={form.car_type}
        car_type={isVehicle ? form.car_type : undefined}
        isNeeded={isSale}
        chosen={form.label_id}
        onChoose={(label_id) => change({ label_id })}
      />
      <PhoneRow title="联系电话：" placeholder="必填" {...typed('phone')} />
      {isSale && (
        <>
          <RegionRow
            title="物品位置："
            place={form.place.allAddressInfo ?? ''}
            placeholder="选择位置"
            onRegion={(place) => change({ place })}
          />
          <TextPanel title="详细地址：" placeholder="请输入详细地址..." {...typed('address')} />
        </>
      )}
      <TextPanel title="文字描述：" placeholder="(必填)请输入文字描述..." {...typed('goods_desc')} />
      <FormPart title="图片描述：" hint={isSale ? '至少上传一张' : undefined}>
        <MultiImageUploader numShow {...pictures('goods_pic')} />
      </FormPart>
      {isSale && (
        <FormPart title="视频描述：">
          <VideoUploader maxLength={1} {...videos('video')} />
        </FormPart>
      )}
      <AgreementTick
        title={agreementTitle}
        type={POSTING_RULES}
        is_read={form.is_read}
        readFn={(is_read) => change({ is_read })}
      />
    </FormPage>
  )
}
