import { DeviceEventEmitter } from 'react-native'
import type { ImMessage } from '@/platform/im/types'
import type { Id } from './values'

/** An event's name; its type tells what the event carries. */
export type EventName<Payload = undefined> = string & { carries: Payload }

/** The record that the goods card itself shows: what a listener writes into it, the card uses. */
interface CardGoods {
  goods_id: Id
  cover_pic?: string
  goods_spec?: Id
  select_goods_spec_id?: Id
  limit_buy_num?: Id
  is_shop_publish?: Id
}

/** With these, screens that don't hold each other tell each other what has happened. */
export const AppEvents = {
  /** The position, the platform or something published has changed: what shows them reloads. */
  UPDATE_PAGE: 'UPDATE_PAGE' as EventName,
  /**
   * What was loaded before may be out of date: nobody knows whether the server has done what was asked, or it refuses
   * that, as for something that was taken down meanwhile.
   */
  OUT_OF_DATE: 'OUT_OF_DATE' as EventName,
  /**
   * The screen with this key is back on top, or has loaded too early: something has ended that its user had left, or they
   * tapped a notice of what it shows.
   */
  SHOWN_AGAIN: 'SHOWN_AGAIN' as EventName<string | undefined>,
  /** The user has tried again what could not be loaded: what has failed beside it may come now, too. */
  TRIED_AGAIN: 'TRIED_AGAIN' as EventName,
  /** A new position and its address are in the store. */
  REFRESH_ADDRESS: 'REFRESH_ADDRESS' as EventName<{ lat: Id; long: Id }>,
  /** The start advert is over, or another platform was chosen. */
  CLOSE_ADVERTISE: 'CLOSE_ADVERTISE' as EventName,
  /** The stored login has been read, whether there was one or not. */
  LOCADATE_HAS_READY: 'LOCADATE_HAS_READY' as EventName,
  /** The app is starting: the home screen may look for the position. */
  INIT_MAP_LOCAL: 'INIT_MAP_LOCAL' as EventName,
  /** The guide of the first start has been passed. */
  GUIDE_LOGIN: 'GUIDE_LOGIN' as EventName,
  /** A user has logged in. Carries the user's record, but not after a phone was bound. */
  USER_LOGIN_SUCCESS: 'USER_LOGIN_SUCCESS' as EventName<object | undefined>,
  USER_LOGOUT_SUCCESS: 'USER_LOGOUT_SUCCESS' as EventName,
  /** The user's own data have changed. */
  UPDATE_USERINFO: 'UPDATE_USERINFO' as EventName,
  /** A publish item of the bottom bar was pressed, on this route. */
  CLICK_PUBLIC_BUTTON: 'CLICK_PUBLIC_BUTTON' as EventName<string>,
  /** Asks for a check of the app's version: "1" at start, when other prompts wait for its end; "2" in passing. */
  UPDATE_APP_EVENT: 'UPDATE_APP_EVENT' as EventName<'1' | '2'>,
  /** The version check of the start is over: other prompts may come. */
  END_OF_UPDATE_PROMPT: 'END_OF_UPDATE_PROMPT' as EventName,
  /** A link led to a service that the platform hasn't opened. */
  Display_prompt: 'Display_prompt' as EventName,

  /** Messages have been read: the unread ones are counted again. */
  UPDATE_MSG: 'UPDATE_MSG' as EventName,
  /** The list of conversations has changed. */
  ON_SESSIONS: 'ON_SESSIONS' as EventName,
  /** A chat message has arrived, the user's own ones included; `content` is JSON. */
  ON_MSG: 'ON_MSG' as EventName<ImMessage>,
  /** The chat service is connected, at last or again: messages may have been missed until now. */
  IM_CONNECTED: 'IM_CONNECTED' as EventName,
  /** The conversation with this user has been read. */
  MSG_READED: 'MSG_READED' as EventName<string>,
  /** The conversation with this user has been deleted. */
  DELETE_CONVERSATION: 'DELETE_CONVERSATION' as EventName<string>,
  /** Asks whether the chat service is logged in; answered only if not, by IMSDK_IS_NOT_LOGIN. */
  IMSDK_IS_LOGIN: 'IMSDK_IS_LOGIN' as EventName<'1'>,
  IMSDK_IS_NOT_LOGIN: 'IMSDK_IS_NOT_LOGIN' as EventName<''>,

  /** The user has registered an enterprise. */
  UPDATE_COMPANY_INFO: 'UPDATE_COMPANY_INFO' as EventName,
  /** The user now acts as a job seeker instead of as an enterprise, or the other way round. */
  UPDATE_SWITCH_IDENTITY: 'UPDATE_SWITCH_IDENTITY' as EventName,
  /** An order of the home services has been written off. */
  UPDATE_HOME_ORDER: 'UPDATE_HOME_ORDER' as EventName,
  /** This order has changed. */
  UPDATE_ORDER_LIST: 'UPDATE_ORDER_LIST' as EventName<{ order_id: Id }>,

  /** Asks the shop's page to let the user choose a specification. */
  UPDATE_SHOP_PEOPLE_CAR: 'UPDATE_SHOP_PEOPLE_CAR' as EventName<{
    modalVisible: true
    goods_id: Id
    goodInfo: CardGoods
    default_spec_info?: object
  }>,
  /** So many more of these goods are in the cart. */
  UPDATE_SHOP_PEOPLE_CAR_COUNT: 'UPDATE_SHOP_PEOPLE_CAR_COUNT' as EventName<{
    goods_id: Id
    goods_num: Id
    cart_id: Id
  }>,
  /** A goods card has put its goods into the cart. */
  UPDATE_SHOP_PEOPLE_CAR_COUNT_SPETION: 'UPDATE_SHOP_PEOPLE_CAR_COUNT_SPETION' as EventName,
  /** The cart now holds so many of these goods. */
  UPDATE_SHOP_PEOPLE_CAR_UPDATAE: 'UPDATE_SHOP_PEOPLE_CAR_UPDATAE' as EventName<{ goods_id: Id; goods_num: Id }[]>,
  /** Asks the shop's page to put one more of this specification into the cart. */
  CONFIRM_SPECIFICATIONS_ADD_PRODUCTS: 'CONFIRM_SPECIFICATIONS_ADD_PRODUCTS' as EventName<{
    goodInfo: CardGoods
    goods_num: 1
    goods_spec_id: Id
  }>,
  /** Goods of the cart have been ordered. */
  UPDATE_SHOP_CAR_ORDER_UPDATA: 'UPDATE_SHOP_CAR_ORDER_UPDATA' as EventName,
}

export function emitEvent<Payload>(
  name: EventName<Payload>,
  ...payload: NoInfer<undefined extends Payload ? [payload?: Payload] : [payload: Payload]>
) {
  DeviceEventEmitter.emit(name, ...payload)
}

/** Returns what ends the listening. */
export function onEvent<Payload>(name: EventName<Payload>, listener: (payload: Payload) => void) {
  const subscription = DeviceEventEmitter.addListener(name, listener)
  return () => subscription.remove()
}
