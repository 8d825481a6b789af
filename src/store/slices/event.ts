import { settings } from '@/config/settings'
import type { Id } from '@/utils/values'
import { slice } from '../slice'

/** 1 = yes, 2 = no, as the server writes its flags. */
export type Flag = 1 | 2

/** Degrees; empty texts until the first fix. */
export interface LatLong {
  lat: number | string
  long: number | string
}

export interface AddressInfo {
  country: string
  district: string
  city: string
  street: string
  streetNumber: string
  address: string
}

/** What a user has chosen and what waits for them: nothing of it is for the next one. */
const ofUser = {
  userInfo: {} as object,
  topTabIndex: 0,
  is_message: 2 as Flag,
  is_unread: 2 as Flag,
  /** The place on a circle post: whether it shows, and the chosen place. */
  moxGroup: { showAddress: 1 as Flag, saveAddress: '' },
  /** The job list's further filters, and their positions in its dialog. */
  moxAdvertise: {
    bathFullTimeMore: {
      education_id: '',
      experience_id: '',
      sex: '',
      update_time_id: '',
      company_quailty_id: '',
      company_scale_id: '',
    } as Record<string, Id>,
    moreDialog: { educationIndex: 0, sexIndex: 0, updateTimeIndex: 0, reportDutyIndex: 0 },
  },
  /** The user's shop: whether it has entered, and how the review stands. */
  localECommerce: { entryStatus: { is_entry: 0, examine_status: 1 } },
}

const initial = {
  latLong: { lat: '', long: '' } as LatLong,
  addressInfo: { country: '', district: '', city: '', street: '', streetNumber: '', address: '' } as AddressInfo,
  /** Counts the requests for the start-up advert. */
  comeNum: 0,
  iosKey: settings.mapIosKey,
  androidKey: settings.mapAndroidKey,
  webKey: settings.mapWebKey,
  /** Metres around the user in which places are searched. */
  radius: 50000,
  /** The map service's codes of the kinds of places that are searched. */
  poiListType: (
    '010100 020000 030000 050000 060000 070000 080000 100000 110000 ' +
    '120000 130000 140000 150000 160000 170000 180000 190306 190600'
  ).split(' '),
  platform_id: 1,
  ...ofUser,
}

type Event = typeof initial
type MoxGroup = Event['moxGroup']
type MoxAdvertise = Event['moxAdvertise']

const change = <Field extends 'moxGroup' | 'moxAdvertise'>(
  state: Event,
  field: Field,
  part: Partial<Event[Field]>,
) => ({
  [field]: { ...state[field], ...part },
})

export const eventCases = {
  latLong: (_: Event, latLong: LatLong) => ({ latLong }),
  addressInfo: (_: Event, addressInfo: AddressInfo) => ({ addressInfo }),
  topTabIndex: (_: Event, topTabIndex: number) => ({ topTabIndex }),
  comeNum: (_: Event, comeNum: number) => ({ comeNum }),
  saveUserInfo: (_: Event, userInfo: object) => ({ userInfo }),
  forgetUser: () => ofUser,
  is_newMessage: (_: Event, is_message: Flag) => ({ is_message }),
  is_unread: (_: Event, is_unread: Flag) => ({ is_unread }),
  showAddress: (state: Event, showAddress: Flag) => change(state, 'moxGroup', { showAddress }),
  saveAddress: (state: Event, saveAddress: MoxGroup['saveAddress']) => change(state, 'moxGroup', { saveAddress }),
  bathFullTimeMore: (state: Event, bathFullTimeMore: MoxAdvertise['bathFullTimeMore']) =>
    change(state, 'moxAdvertise', { bathFullTimeMore }),
  moreDialogAction: (state: Event, moreDialog: MoxAdvertise['moreDialog']) =>
    change(state, 'moxAdvertise', { moreDialog }),
  shopEntryStatus: (_: Event, entryStatus: Event['localECommerce']['entryStatus']) => ({
    localECommerce: { entryStatus },
  }),
}

export const EventReducer = slice(initial, eventCases)
