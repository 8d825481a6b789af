import type { Answer, Operation } from '../../api/client/operation'
import { HouseApi } from '../../api/HouseApi'
import { HouseRouteKind } from '../../utils/numberings'

type Asked = 'lat' | 'lng' | 'page' | 'limit' | 'log_id'

interface House {
  /** Answers the record, with a page of related houses in it. */
  info<Data>(asked: { [Field in 'id' | Asked]?: unknown }): Promise<Answer<Data>>
  /** Collects it, or no longer. */
  collect: Operation<'id'>
  /** What the points call it: `house_type` of the task. */
  task: number
}

const byHouseId =
  (operation: Operation<'house_id' | Asked>): House['info'] =>
  ({ id, ...asked }) =>
    operation({ house_id: id, ...asked })

/** What the server has for each `HouseRouteKind`. */
export const HOUSES = new Map<number, House>([
  [
    HouseRouteKind.secondHandHome,
    { info: byHouseId(HouseApi.secondHouseInfo), collect: HouseApi.addCollectSecondHouse, task: 1 },
  ],
  [
    HouseRouteKind.rental,
    { info: byHouseId(HouseApi.leaseHouseInfo), collect: HouseApi.addCollectLeaseHouse, task: 2 },
  ],
  [
    HouseRouteKind.commercial,
    { info: byHouseId(HouseApi.businessHouseInfo), collect: HouseApi.addCollectBusinessHouse, task: 3 },
  ],
  [HouseRouteKind.newDevelopment, { info: HouseApi.newHouseInfo, collect: HouseApi.addCollectNewHouse, task: 4 }],
  [HouseRouteKind.transfer, { info: HouseApi.transferDetailInfo, collect: HouseApi.addCollectTransferHouse, task: 5 }],
])
