import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { AddressLink, AddressSummary } from '@/components/addresses/AddressSummary'
import { BookMode } from '@/components/addresses/UserAddress'
import { BankActivityBar, type BankOffers } from '@/components/cards/BankActivityBar'
import { openHomeShop } from '@/components/cards/openShop'
import { CheckoutPage } from '@/components/checkout/CheckoutPage'
import type { Choices, Preview } from '@/components/checkout/pricing'
import { Card, MessageBox, Row, ShopName, SumLine } from '@/components/checkout/rows'
import { useCheckout, type CheckoutState, type OrderLine } from '@/components/checkout/useCheckout'
import type { OrderCouponOption } from '@/components/coupons/orderPickers'
import { GoodsSpec } from '@/components/purchase/purchase'
import { useAction } from '@/hooks/useAction'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { CouponType, ModuleType, UserStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isSame, yuan, type Id } from '@/utils/values'
import { ServiceOrderGoodsRow, type OrderedService } from '../components/ServiceOrderGoodsRow'
import { askAppointment, type Appointment } from './appointment'

interface Params {
  service_id: Id
  goods_num: Id
  /** A `GoodsSpec`. */
  goods_spec?: Id
  goods_spec_id?: Id
}

interface ServicePreview extends Preview, OrderedService, BankOffers {
  shop_id: Id
  shop_name?: string
}

/** Only goods are sent or fetched. */
type ServiceChoices = Omit<Choices, 'son_goods_type'>

const UNPAID = 1

const SERVICES: OrderLine = {
  line: ModuleType.homeServices,
  userStatus: UserStatus.homeServices,
  checkIsPayMoney: FamilyOrderApi.checkIsPayMoney,
  toPay: FamilyOrderApi.toPayHome,
  openUnpaidOrders: () => NavigationService.push('ReachHomeServiceOrder', { type: UNPAID }),
}

/** Books one home service: where and when it is done, and for how much. */
export default function ReachHomeConfirmOrder({ service_id, goods_num, goods_spec, goods_spec_id }: Params) {
  const booked = { service_id, goods_num, ...(int(goods_spec) === GoodsSpec.several && { goods_spec_id }) }
  const [time, setTime] = useState<Appointment>()
  const [user_note, setNote] = useState('')
  const act = useAction()

  const checkout: CheckoutState<ServicePreview> = useCheckout(SERVICES, {
    preview: (choices: ServiceChoices) => FamilyOrderApi.buyService({ type: 1, ...booked, ...choices }),
    create: (choices: ServiceChoices) =>
      FamilyOrderApi.buyService({
        type: 2,
        ...booked,
        ...choices,
        user_note,
        ...(time ?? { service_time_day: '', service_time_hour: '' }),
      }),
    onPriced({ user_coupon_id, cash_coupon_id }) {
      void coupon.offerFrom(FamilyOrderApi.userCouponList({ ...booked, user_coupon_id }), user_coupon_id ?? '')
      void voucher.offerFrom(FamilyOrderApi.userCashCouponList({ ...booked, cash_coupon_id }), cash_coupon_id ?? '')
    },
  })
  const { choose, choices, coupon, voucher } = checkout
  const service: Partial<ServicePreview> = checkout.preview ?? {}

  const pickAddress = () =>
    NavigationService.navigate('ReachHomeAddressList', {
      type: 1,
      comeType: BookMode.pick,
      callBackFn: ({ address_id }) => choose({ address_id }),
    })
  const pickTime = () => act(async () => setTime((await askAppointment(time)) ?? time))

  return (
    <CheckoutPage checkout={checkout}>
      <View style={styles.address}>
        <AddressSummary
          picture="/ReachHome/Service/addressIcon.png"
          who={int(service.address_id) > 0 ? [service.linkman, service.phone] : ['暂未发现默认地址']}
          where={service.address_info}
        >
          <AddressLink title="编辑地址" onPress={pickAddress} />
        </AddressSummary>
      </View>
      <Card>
        <Row
          title="预约服务时间"
          value={time ? `${time.service_time_day} ${time.service_time_hour}` : '选择时间'}
          onPress={pickTime}
        />
      </Card>
      <Card>
        <ShopName name={service.shop_name} onPress={() => openHomeShop(service.shop_id!)} />
        <ServiceOrderGoodsRow serviceInfo={service} />
        <SavingRow title="优惠券" saved={worthOf(coupon.options, choices.user_coupon_id)} onPress={coupon.open} />
        <SavingRow
          title="代金券"
          saved={!!Number(service.cash_coupon_money) && yuan(service.cash_coupon_money, '-￥')}
          onPress={voucher.open}
        />
        <BankActivityBar goodsInfo={service} showImageType="logo" />
        <SumLine count={service.goods_num} amount={service.order_amount} />
      </Card>
      <Card>
        <MessageBox placeholder="填写留言" value={user_note} onChangeText={setNote} />
      </Card>
    </CheckoutPage>
  )
}

const SavingRow = ({ saved, ...row }: { title: string; saved: string | false; onPress(): void }) => (
  <Row {...row} value={saved || '请选择'} saves={!!saved} />
)

/** Of the coupon the preview tells no more than its id: what it saves stands in the list. */
function worthOf(options: OrderCouponOption[], id: Id) {
  if (!int(id)) return false
  const chosen = options.find((option) => isSame(option.id, id))
  if (!chosen) return '已选择'
  const isDiscount = int(chosen.coupon_type) === CouponType.discount
  return isDiscount ? `${chosen.coupon_money}折` : yuan(chosen.coupon_money, '-￥')
}

const styles = StyleSheet.create({
  address: { borderRadius: SW(16), backgroundColor: color.white },
})
