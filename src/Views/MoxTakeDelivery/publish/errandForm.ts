/*
 * Translates between an errand's record, the form on the screen and the fields of the two
 * requests. formOf fills the form, from defaults or from an earlier errand; buyFields and
 * sendFields each pick their own part of it. Both pass through given, so a field left empty is
 * missing from the request instead of being sent blank.
 */
import type { ReadFlag } from '@/components/agreement/AgreementTick'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { int, type Id } from '@/utils/values'
import type { ErrandOrderRecord } from '../orders/ErrandOrderRecord'
import { ANY_TIME, deliveryAgain, isAnyTime, pickUpAgain, type Slot } from './times'

/** A `buy_type`. */
export const BuyAt = { place: 1, anywhere: 2 } as const

/** Where a shop's order goes. */
export interface ShopOrderAddress {
  shop_order_id: Id
  region_info?: string
  user_address_info?: string
  linkman?: string
  phone?: Id
}

/**
 * The two parts are joined without a space, and a missing one counts as ''.
 */
export const placeOf = ({ region_info = '', user_address_info = '' }: ShopOrderAddress) =>
  region_info + user_address_info

/**
 * formOf returns this very object for a new errand, so it must not be changed in place.
 */
const empty = {
  buy_type: BuyAt.place as Id,
  address_info: '',
  shop_name: '',
  sender: undefined as UserAddress | undefined,
  recipient: undefined as UserAddress | undefined,
  pickUp: undefined as Slot | undefined,
  delivery: undefined as Slot | undefined,
  goods_name: '',
  /** In whole kilograms. */
  goods_weight: '1',
  insured_price: '',
  number: '' as Id,
  price: '' as Id,
  remarks: '',
  is_read: 2 as ReadFlag,
}

/**
 * Derived from the defaults: a field added there must also be returned by formOf, or it won't
 * compile.
 */
type ErrandForm = typeof empty

/** The form as it opens: empty, or with what an earlier errand has in common with the new one. */
export function formOf(errand?: Partial<ErrandOrderRecord>): ErrandForm {
  if (!errand) return empty
  const { buy_type, address_info, shop_name, goods_name, goods_weight, insured_price, number, price, remarks } = errand
  const end = (side: 'sender' | 'recipient') => {
    const address_id = errand[`${side}_id`]
    // Of who isn't in the address book, as a shop's buyer, nothing could be sent.
    if (!int(address_id)) return undefined
    // The check above has ruled out a missing id, which is what the ! relies on.
    return {
      address_id: address_id!,
      linkman: errand[`${side}_linkman`],
      phone: errand[`${side}_phone`],
      address_info: errand[`${side}_address_info`],
    }
  }
  // A missing weight becomes '0', which given later drops, and not the '1' of a new form. An
  // insured price of '0.00' becomes '', since given would let that text through. Times already
  // past come back undefined, and the agreement has to be ticked again.
  return {
    buy_type: int(buy_type) || BuyAt.place,
    address_info: address_info ?? '',
    shop_name: shop_name ?? '',
    sender: end('sender'),
    recipient: end('recipient'),
    pickUp: pickUpAgain(errand.pick_up_goods_day_time, errand.pick_up_goods_time_name, errand.pick_up_goods_time_id),
    delivery: deliveryAgain(errand.send_goods_day_time, errand.send_goods_time_name, errand.send_goods_time_id),
    goods_name: goods_name ?? '',
    goods_weight: String(int(goods_weight) || 0),
    insured_price: Number(insured_price) ? String(insured_price) : '',
    number: number ?? '',
    price: price ?? '',
    remarks: remarks ?? '',
    is_read: 2,
  }
}

/** What is empty or 0 isn't sent. */
const given = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value && value !== '0'))

/**
 * No slot and any time both add nothing. Otherwise 'send' gives send_goods_day_time and
 * send_goods_time_id.
 */
const timeFields = (name: 'pick_up' | 'send', slot: Slot = ANY_TIME) =>
  isAnyTime(slot) ? {} : { [`${name}_goods_day_time`]: slot.day, [`${name}_goods_time_id`]: slot.id }

export const buyFields = (form: ErrandForm) =>
  given({
    buy_type: form.buy_type,
    address_info: form.address_info,
    shop_name: form.shop_name,
    recipient_id: form.recipient?.address_id,
    ...timeFields('send', form.delivery),
    goods_name: form.goods_name,
    number: form.number,
    price: form.price,
    remarks: form.remarks,
  })

/**
 * Leaves out number and price, even if the form holds them. Without a shop's order the last spread
 * adds nothing.
 */
export const sendFields = (form: ErrandForm, shopOrder?: ShopOrderAddress) =>
  given({
    sender_id: form.sender?.address_id,
    recipient_id: form.recipient?.address_id,
    ...timeFields('pick_up', form.pickUp),
    ...timeFields('send', form.delivery),
    goods_name: form.goods_name,
    goods_weight: form.goods_weight,
    insured_price: form.insured_price,
    remarks: form.remarks,
    ...(shopOrder && {
      shop_order_id: shopOrder.shop_order_id,
      shop_user_address_info: placeOf(shopOrder),
      shop_user_linkman: shopOrder.linkman,
      shop_user_phone: shopOrder.phone,
    }),
  })
