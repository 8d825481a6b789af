import type { Answer, Operation } from '../../api/client/operation'
import { HouseApi } from '../../api/HouseApi'
import { t } from '../../i18n'
import { HouseRouteKind } from '../../utils/numberings'

type Asked = 'lat' | 'lng' | 'page' | 'limit' | 'log_id'

interface House {
  name: string
  /** Answers the record, with a page of related houses in it. */
  info<Data>(asked: { [Field in 'id' | Asked]?: unknown }): Promise<Answer<Data>>
  /** Collects it, or no longer. */
  collect: Operation<'id'>
  /** What the points call it: `house_type` of the task. */
  task: number
  /** The `type` of collections and of what was viewed. */
  kept: number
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
      kept: 1,
      info: byHouseId(HouseApi.secondHouseInfo),
      collect: HouseApi.addCollectSecondHouse,
      task: 1,
    },
  ],
  [
    HouseRouteKind.rental,
    {
      name: t('leaseHouse'),
      kept: 2,
      info: byHouseId(HouseApi.leaseHouseInfo),
      collect: HouseApi.addCollectLeaseHouse,
      task: 2,
    },
  ],
  [
    HouseRouteKind.commercial,
    {
      name: t('BH'),
      kept: 3,
      info: byHouseId(HouseApi.businessHouseInfo),
      collect: HouseApi.addCollectBusinessHouse,
      task: 3,
    },
  ],
  [
    HouseRouteKind.newDevelopment,
    { name: t('NCP'), kept: 4, info: HouseApi.newHouseInfo, collect: HouseApi.addCollectNewHouse, task: 4 },
  ],
  [
    HouseRouteKind.transfer,
    {
      name: t('businessTransfer'),
      kept: 5,
      info: HouseApi.transferDetailInfo,
      collect: HouseApi.addCollectTransferHouse,
      task: 5,
    },
  ],
])

/** As what a user deals with homes: `user_identity`, and the `userType` of the screens that list their own. */
export const HouseIdentity = { user: 1, agent: 2, agency: 3 } as const

/** `agent_status`: how somebody stands with an agency. */
export const AgentStatus = { working: 1, left: 2, invited: 3 } as const
