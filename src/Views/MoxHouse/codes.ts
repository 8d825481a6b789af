import type { Answer, Operation } from '@/api/client/operation'
import { HouseApi } from '@/api/HouseApi'
import { t } from '@/i18n'
import { HouseRouteKind } from '@/utils/numberings'

type Asked = 'lat' | 'lng' | 'page' | 'limit' | 'log_id'

interface House {
  name: string
  /** Answers the record, with a page of related houses in it. */
  info<Data>(asked: { [Field in 'id' | Asked]?: unknown }): Promise<Answer<Data>>
  /** Collects it, or no longer. */
  collect: Operation<'id'>
  /** As what points, collections and the history count it. */
  logged: number
}

const byHouseId =
  (operation: Operation<'house_id' | Asked>): House['info'] =>
  ({ id, ...asked }) =>
    operation({ house_id: id, ...asked })

/** What the server has for each `HouseRouteKind`. */
export const HOUSES = new Map<number, House>([
  [
    HouseRouteKind.secondHandHome,
    {
      name: t('twoHand'),
      info: byHouseId(HouseApi.secondHouseInfo),
      collect: HouseApi.addCollectSecondHouse,
      logged: 1,
    },
  ],
  [
    HouseRouteKind.rental,
    {
      name: t('leaseHouse'),
      info: byHouseId(HouseApi.leaseHouseInfo),
      collect: HouseApi.addCollectLeaseHouse,
      logged: 2,
    },
  ],
  [
    HouseRouteKind.commercial,
    {
      name: t('BH'),
      info: byHouseId(HouseApi.businessHouseInfo),
      collect: HouseApi.addCollectBusinessHouse,
      logged: 3,
    },
  ],
  [
    HouseRouteKind.newDevelopment,
    { name: t('NCP'), info: HouseApi.newHouseInfo, collect: HouseApi.addCollectNewHouse, logged: 4 },
  ],
  [
    HouseRouteKind.transfer,
    {
      name: t('businessTransfer'),
      info: HouseApi.transferDetailInfo,
      collect: HouseApi.addCollectTransferHouse,
      logged: 5,
    },
  ],
])

/** As what a user deals with homes: `user_identity`, and the `userType` of the screens that list their own. */
export const HouseIdentity = { user: 1, agent: 2, agency: 3 } as const
