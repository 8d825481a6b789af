/*
 * Describes each line of the search by how it is asked and which card draws its rows, so that a
 * screen can treat all of them alike. A `SearchModule` number leads to an entry of `lines`; its
 * `ask` turns the common fields into those of its endpoint, and its `card` loads the component
 * that receives `RowProps`. The two orders hold the same numbers and differ only in where the
 * shops stand.
 */
import type { ReactNode } from 'react'
import { BenefitsApi } from '@/api/BenefitsApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GroupApi } from '@/api/GroupApi'
import { HouseApi } from '@/api/HouseApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import type { ErrandOrder } from '@/components/cards/ErrandOrderCard'
import { ModularTabKind } from '@/components/feed/modularLines'
import { positionNow } from '@/components/place/position'
import type { ListAnswer } from '@/hooks/rows'
import { SearchModule } from '@/utils/numberings'
import type { Id } from '@/utils/values'

const { news, secondHand, jobs, houses, homeServices, carpool, circle, shops, errands, benefits, professional } =
  SearchModule

/** From the first line that is offered to the last. */
export const lineOrder = [
  news,
  secondHand,
  jobs,
  houses,
  homeServices,
  carpool,
  circle,
  errands,
  shops,
  benefits,
  professional,
]
/**
 * The shops move to the front and the others keep their order: shops, news, secondHand and so on
 * to professional. Without the filter the shops would be listed twice.
 */
export const homeOrder = [shops, ...lineOrder.filter((id) => id !== shops)]

interface Asked {
  page: number
  limit: number
  keywords: string
}

/** What a row may need to know besides its record. */
export interface RowProps<Row = object> {
  record: Row
  /** Of the home's tab whose cards the line shares. */
  kind?: number
  /** Two rows stand side by side. */
  isGrid: boolean
  shopkeeper_examine_status?: Id
  /** As what the errand line knows the user. */
  user_identity?: Id
  /**
   * Among the row components beside this module only the errand row takes this and `grab`.
   */
  openTask(errand: ErrandOrder): void
  grab(errand: ErrandOrder): void
}

interface SearchedLine {
  /**
   * Gets the same three fields for every line; what an endpoint wants besides or under another
   * name is added in the entry.
   */
  ask(asked: Asked): Promise<ListAnswer>
  /** Draws a row. Its code comes with the first ones. */
  card(): Promise<{ default(props: RowProps): ReactNode }>
  /**
   * Needed where `card` is the bare modular card. The second-hand and job rows name their kind
   * themselves.
   */
  kind?: number
  /** Its cards have an edge, and stand apart. */
  isBoxed?: boolean
}

/**
 * Shared by the lines that need no row component of their own and differ only in `kind`.
 */
const modularCard = () => import('@/components/feed/ModularCard')

export const lines: Record<number, SearchedLine> = {
  [news]: {
    ask: LocalInformationApi.searchNewsList,
    // A function, so the module isn't fetched before the line is used. The path has to be a
    // literal for the bundler to find it.
    card: () => import('./cards/NewsRow'),
  },
  [secondHand]: {
    // The position is read at each call, so a later page may go out with a newer one than the
    // first.
    ask: (asked) => SecondHandApi.searchIndex({ ...asked, ...positionNow() }),
    card: () => import('./cards/SecondhandRow'),
    isBoxed: true,
  },
  [jobs]: {
    // `limit` is taken out and sent as `limti`: page 2 with limit 10 goes out as `page` 2, `limti`
    // 10 and `is_job` 1, beside the keywords.
    ask: ({ limit, ...asked }) => RecruitmentApi.searchEmploymentList({ ...asked, limti: limit, is_job: 1 }),
    card: () => import('./cards/JobRow'),
  },
  [houses]: {
    ask: (asked) => HouseApi.searchList({ ...asked, ...positionNow() }),
    card: modularCard,
    kind: ModularTabKind.houses,
  },
  [homeServices]: {
    ask: (asked) => FamilyShopApi.searchFamilyList({ ...asked, ...positionNow() }),
    card: () => import('./cards/HomeServiceRow'),
  },
  [carpool]: {
    ask: (asked) => CarpoolApi.index({ ...asked, ...positionNow() }),
    card: modularCard,
    kind: ModularTabKind.carpool,
    isBoxed: true,
  },
  [circle]: {
    ask: GroupApi.getSearchDiscussList,
    card: () => import('./cards/PostRow'),
  },
  [shops]: {
    ask: (asked) => GoodsApi.searchGoodsList({ ...asked, ...positionNow() }),
    card: () => import('./cards/ShopRow'),
  },
  [errands]: {
    ask: DeliverOrderApi.taskList,
    card: () => import('./cards/ErrandRow'),
    isBoxed: true,
  },
  [benefits]: {
    ask: BenefitsApi.getExchangeGoodsList,
    card: () => import('./cards/PointsRow'),
  },
  [professional]: {
    ask: ProfessionalServicesApi.serviceIndex,
    card: modularCard,
    kind: ModularTabKind.professional,
  },
}
