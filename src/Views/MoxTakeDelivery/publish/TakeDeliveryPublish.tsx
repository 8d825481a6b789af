/*
 * Shows one form for two kinds of errand, buying and sending, and publishes it. The type decides
 * which fields appear, which rules bite and which request is sent. Other screens and pickers write
 * their results into the form through callbacks, while both addresses are looked up anew in the
 * address book before they are shown or sent. After publishing, the page of the new order takes
 * the form's place.
 */
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { useChosenAddress, type AskEntry } from '@/components/addresses/useChosenAddress'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { Text } from '@/components/basics/Text'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { QuantityStepper } from '@/components/forms/QuantityStepper'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { announceOrder } from '@/components/orders/orderChanges'
import { askUnpaid, isDoubtful } from '@/components/orders/askUnpaid'
import { OrderHead } from '@/components/orders/OrderPage'
import { askSlot } from '@/components/pickers/ask'
import { useOptions } from '@/components/pickers/useOptions'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, color, look } from '@/styles'
import { ErrandFilter, ErrandType } from '@/utils/numberings'
import { checkCount, SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import type { ErrandOrderRecord } from '../orders/ErrandOrderRecord'
import { EndRow } from './EndRow'
import { BuyAt, buyFields, formOf, placeOf, sendFields, type ShopOrderAddress } from './errandForm'
import { canFollow, endTimeOf, isAhead, isInOrder, slotOf, type Slot } from './times'

/**
 * With form the fields start from an earlier errand. With addInfo the recipient shown is the
 * shop's buyer, and the shop order's fields go along with a sent errand.
 */
interface Params {
  /** An `ErrandType`; buying when left out. */
  type?: Id
  /** An errand that is published again. */
  form?: Partial<ErrandOrderRecord>
  /** Where the shop's order goes that the errand carries. */
  addInfo?: ShopOrderAddress
}

interface Published {
  order_id: Id
}

/**
 * Loaded for sending only; the row for an insured sum appears only when is_insured is one.
 */
interface Insurance {
  is_insured: Id
  /** The most that can be insured. */
  insured_price: Id
  /** The premium. */
  insured_rate: Id
}

/**
 * Read as HEADS[type] without a check, so a further type needs its entry here.
 */
const HEADS = {
  [ErrandType.buy]: {
    title: '发布帮买',
    hint: '为了保护您的权益不受损害，建议指定明码标价商家/地点购买，非指定店铺请备注您可接受的价格上限',
  },
  [ErrandType.send]: {
    title: '发布帮送',
    hint: '捎货适用于轻量小件物品，如果发布重物会无人接单，造成一定损失',
  },
}

const NEW = -1
const WITHOUT_ANY_TIME = 2

type End = 'sender' | 'recipient'
const slots = () => DeliverApi.getReceivingGoodsTimeList<{ id: Id; set_name: string }[]>()

/** Has something bought, or picked up, and brought. What that costs its order says, where it is paid. */
export default function TakeDeliveryPublish({ type: kind, form: former, addInfo }: Params) {
  // int lets the type come as text or as a number. Whatever isn't send counts as buying, also a
  // missing type.
  const isSent = int(kind) === ErrandType.send
  const type = isSent ? ErrandType.send : ErrandType.buy
  const screen = useScreen()
  const { data: insurance } = useLoad(() => quietly(() => DeliverApi.getInsuredInfo<Insurance>()), [], {
    when: isSent,
    onReturn: true, // it may have failed, which nobody is told
  })
  const withSlots = useOptions(slots, '时间')

  // The order of the two times matters for sending only, as buying has no pick-up. A time that
  // wasn't chosen passes isAhead, so times may be left out, except that a pick-up needs a
  // delivery.
  const editing = useEditForm({
    empty: formOf(former),
    rules: [
      [({ pickUp, delivery }) => !isSent || isInOrder(pickUp, delivery), '送货时间不能早于取货时间'],
      [({ pickUp, delivery }) => isAhead(pickUp) && isAhead(delivery), '所选时间已过，请重新选择'],
      [({ is_read }) => is_read === 1, '您还没有阅读并同意Ovani帮买帮送服务协议！'],
    ],
    async save(form) {
      // Puts the addresses as the book has them now in place of those chosen. One that is no
      // longer there becomes undefined, and its id is then left out of the request. Both constants
      // are declared further down, which works because save runs after the render has set them.
      const filled = { ...form, sender, recipient }
      const answer = await (isSent
        ? DeliverOrderApi.addHelpSend<Published>(sendFields(filled, addInfo))
        : DeliverOrderApi.addHelpBuy<Published>(buyFields(filled)))
      // A doubtful answer isn't passed on as a result, so the user isn't sent to an order that may
      // not exist. Instead askUnpaid decides whether to open the list of unpaid errands of this
      // type.
      if (!isDoubtful(answer)) return answer
      if (await askUnpaid()) NavigationService.push('TakeDeliveryMyOrder', { type, order_status: ErrandFilter.unpaid })
    },
    after({ data: { order_id } }) {
      // The shop's order is what gets announced here, by its own id and not by that of the new
      // errand.
      if (addInfo) announceOrder(addInfo.shop_order_id)
      screen.replace('TakeDeliveryOrderInfo', { order_id })
    },
  })
  const { form, change, typed, choice } = editing
  // Adds the errand's type to each lookup in the address book, for sender and recipient alike.
  const inBook: AskEntry = (fields) => DeliverOrderApi.getAddressInfo({ ...fields, type })
  // Called for buying too, where no sender is shown, because hooks must run in the same order on
  // each render.
  const sender = useChosenAddress(form.sender, inBook)
  const recipient = useChosenAddress(form.recipient, inBook)
  // buy_type may be text when it comes from an earlier errand, so it is compared as a number.
  const isAtPlace = int(form.buy_type) !== BuyAt.anywhere

  // With addInfo the given screen doesn't open and a toast says why; without it open runs at once.
  const unlessFixed = (open: () => void) => (addInfo ? toast('当前是捎货订单，收件人信息不可更改') : open())
  // Called with an end, it returns the callback that puts an address there; the other end stays as
  // it is.
  const fill = (end: End) => (address: UserAddress) => change({ [end]: address })
  const write = (end: End) =>
    unlessFixed(() => NavigationService.navigate('TakeDeliveryAddressAdd', { id: NEW, type, returnData: fill(end) }))
  const choose = (end: End) => NavigationService.navigate('TakeDeliveryAddressList', { type, callBackFn: fill(end) })
  // BuyAddress opens with what the form holds. It hands back an object with the same two field
  // names, so change can take it directly.
  const choosePlace = () => {
    const { shop_name, address_info } = form
    NavigationService.navigate('BuyAddress', { shop_name, address_info, returnData: change })
  }

  // Asks for a slot and puts it into the form. A pick-up is taken as chosen, even if a delivery
  // was chosen before; whether the two fit is then decided by isInOrder at publishing.
  const askTime = (field: 'pickUp' | 'delivery') =>
    withSlots(async (offered) => {
      const isPickUp = field === 'pickUp'
      // Slots without a name are dropped, as flatMap adds nothing for an empty array.
      const timeList = offered.flatMap(({ set_name }) => set_name || [])
      // A delivery is offered from the end of the pick-up on: after a pick-up at 08:00-10:00, from
      // 10:00 of that day. Without a pick-up, from is undefined.
      const offer = isPickUp ? { dayType: WITHOUT_ANY_TIME } : { from: form.pickUp && endTimeOf(form.pickUp) }
      const chosen = await askSlot({ timeList, ...offer })
      // Leaving the picker without a choice keeps the former time.
      if (!chosen) return
      // The picker gives only words; slotOf finds the id by the slot's name in the full list, and
      // takes any time when none matches.
      const slot = slotOf(chosen.day, chosen.slot, offered)
      // This is stricter than the rule at publishing: after a pick-up at 08:00-10:00, a delivery
      // at 09:00-11:00 is turned down, because 10 is later than 9.
      if (isPickUp || !isSent || canFollow(slot, form.pickUp)) change({ [field]: slot })
      else toast('取货时间不能大于送货时间！')
    })

  return (
    <>
      <OrderHead title={HEADS[type].title}>
        <Text style={[look.secondary, styles.hint]}>提示：{HEADS[type].hint}</Text>
      </OrderHead>
      <FormPage editing={editing} title="发布">
        {!isSent && (
          <View style={styles.places}>
            <Radios>
              <Radio label="指定地点购买" {...choice('buy_type', BuyAt.place)} />
              <Radio label="未指定地点购买" {...choice('buy_type', BuyAt.anywhere)} />
            </Radios>
          </View>
        )}
        {isSent ? (
          <EndRow
            icon="ji"
            {...wordsOf(sender, '寄件人')}
            onPress={() => write('sender')}
            onChoose={() => choose('sender')}
          />
        ) : (
          isAtPlace && (
            <EndRow
              icon="buy"
              title="定点购买店铺名称"
              text={form.address_info ? `${form.address_info} ${form.shop_name}` : '请输入定点购买地址/具体到店铺'}
              lines={2}
              onPress={choosePlace}
              onChoose={choosePlace}
            />
          )
        )}
        <EndRow
          icon={isSent ? 'shou' : 'song'}
          {...wordsOf(addInfo ? { address_info: placeOf(addInfo) } : recipient, '收件人')}
          onPress={() => write('recipient')}
          onChoose={() => unlessFixed(() => choose('recipient'))}
        />

        {isSent && <TimeRow title="取货时间：" slot={form.pickUp} onPress={() => askTime('pickUp')} />}
        <TimeRow title="送达时间：" slot={form.delivery} onPress={() => askTime('delivery')} />
        <TextRow title="物品名称：" placeholder="必填" {...typed('goods_name')} />
        {isSent ? (
          <>
            <FormRow title="货物重量(kg)：">
              <QuantityStepper
                label="重量"
                least={0}
                quantity={form.goods_weight}
                onChange={(goods_weight) => change({ goods_weight })}
              />
            </FormRow>
            {isOne(insurance.is_insured) && (
              <>
                <NumberRow title="保价金额：" placeholder="选填" {...typed('insured_price')} />
                <Text style={[look.hint, styles.note]}>
                  最高保价{insurance.insured_price}，保费{insurance.insured_rate}
                </Text>
              </>
            )}
          </>
        ) : (
          <>
            <TextRow
              title="数　　量："
              placeholder="必填"
              inputMode="numeric"
              value={String(form.number)}
              onChangeText={(text) => change({ number: checkCount(text) })}
            />
            <NumberRow title="物品总价：" placeholder="必填" {...typed('price')} />
          </>
        )}
        <FormPart title="备注：">
          <CountedTextArea title="请输入备注..." maxLength={200} {...typed('remarks')} />
        </FormPart>
        <AgreementTick
          title="Ovani帮买帮送服务协议"
          type={5}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
      </FormPage>
    </>
  )
}

/**
 * Falls back to a prompt for each part by itself. For a shop's order only the address is given, so
 * the title reads 收件人信息 while the text shows where it goes.
 */
const wordsOf = ({ linkman, phone, address_info }: Partial<UserAddress> = {}, who: string) => ({
  title: linkman ? [linkman, phone].join(' '.repeat(9)) : `${who}信息`,
  text: address_info || `请输入${who}完整信息`,
})

/**
 * Nothing is shown until a slot is chosen. Any time has an empty name, so only its day's words
 * appear.
 */
const TimeRow = ({ title, slot, onPress }: { title: string; slot?: Slot; onPress(): void }) => (
  <FormRow title={title} right={<RowLink onPress={onPress}>选择时间</RowLink>}>
    {slot && `${slot.day} ${slot.name}`}
  </FormRow>
)

const styles = StyleSheet.create({
  hint: { paddingHorizontal: SW(30), color: color.white },
  places: { ...CommonStyles.borderLine_1px, flexDirection: 'row', paddingVertical: SH(24) },
  note: { paddingVertical: SH(12) },
})
