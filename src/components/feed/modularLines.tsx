import type { ReactNode } from 'react'
import { CarpoolApi } from '../../api/CarpoolApi'
import { HomeApi } from '../../api/HomeApi'
import { ProfessionalServicesApi } from '../../api/ProfessionalServicesApi'
import { SecondHandApi } from '../../api/SecondHandApi'
import type { ListAnswer } from '../../hooks/rows'
import { NavigationService } from '../../router/NavigationService'
import { AppStore } from '../../store/AppStore'
import { HouseRouteKind } from '../../utils/numberings'
import { int, type Id } from '../../utils/values'
import { CarpoolItemCard, type CarpoolPost } from '../cards/CarpoolItemCard'
import { HouseItemCard, type HouseListItem } from '../cards/HouseItemCard'
import { HouseWantedCard, type HouseWantedPost } from '../cards/HouseWantedCard'
import { JobCallCard, JobItemCard, JobKind, type JobListItem } from '../cards/JobCards'
import { SecondhandPostCard, type SecondhandPost } from '../cards/SecondhandPostCard'
import { ProServiceType, ServiceItemCard, type ProServiceItem } from '../cards/ServiceItemCard'
import { playReallyCall } from '../modules/ModuleHelpers'

const jobCard = (job: JobListItem) =>
  int(job.position_type) === JobKind.partTime ? (
    <JobCallCard jobItem={job} type={JobKind.partTime} playPhone={playReallyCall} />
  ) : (
    <JobItemCard jobItem={job} type={job.position_type} isHome />
  )

const openService = ({ id, service_type }: ProServiceItem) =>
  NavigationService.navigate(
    int(service_type) === ProServiceType.consulting
      ? 'DetailsOfConsultingServices'
      : 'ProfessionalServicesDevelopmentDetails',
    { id, service_type },
  )

const serviceCard = (service: ProServiceItem) => (
  <ServiceItemCard content={service} service_type={service.service_type} space={false} handleClick={openService} />
)

const WANTED = 5

const openHouse = ({ id }: HouseListItem, type: Id) =>
  int(type) === HouseRouteKind.newDevelopment
    ? NavigationService.navigate('HouseNewBuiltInfo', { id })
    : NavigationService.navigate('HouseInfo', { id, type })

const houseCard = (house: HouseListItem & HouseWantedPost & { type: Id }) =>
  int(house.type) === WANTED ? (
    <HouseWantedCard info={house} isHome />
  ) : (
    <HouseItemCard content={house} type={house.type} isHome hasBline handleClick={openHouse} />
  )

const carpoolCard = (post: CarpoolPost) => (
  <CarpoolItemCard
    item={post}
    showType={1}
    jumpDetail={({ id, type }) => NavigationService.navigate('CarpoolDetail', { id, type })}
  />
)

const secondhandCard = (post: SecondhandPost) => (
  <SecondhandPostCard
    content={post}
    goods_type={1}
    isHome
    jumpInfo={({ goods_id }) => NavigationService.navigate('SmGoodsDetail', { id: goods_id })}
  />
)

export const ModularTabKind = { jobs: 0, professional: 1, houses: 2, carpool: 3, secondHand: 4 } as const

interface ModularLine {
  load(): Promise<ListAnswer>
  /** Draws a record of its own list. */
  card(record: object): ReactNode
  openAll(): void
}

const firstFive = { page: 1, limit: 5 }

/** What stands behind each of the home's tabs, by its `ModularTabKind`. */
export const modularLines: Record<number, ModularLine | undefined> = {
  [ModularTabKind.jobs]: {
    load: () => HomeApi.getIndexJobList(firstFive),
    card: jobCard,
    openAll: () => NavigationService.navigate('AdvertiseFullTime'),
  },
  [ModularTabKind.professional]: {
    load: () => ProfessionalServicesApi.serviceIndex(firstFive),
    card: serviceCard,
    openAll: () => NavigationService.navigate('ProfessionalServicesHome'),
  },
  [ModularTabKind.houses]: {
    load: () => HomeApi.getIndexHouseList(firstFive),
    card: houseCard,
    openAll: () => NavigationService.navigate('HouseTwoHand', { homeType: String(HouseRouteKind.secondHandHome) }),
  },
  [ModularTabKind.carpool]: {
    load: () => CarpoolApi.index(firstFive),
    card: carpoolCard,
    openAll: () => NavigationService.navigate('CarpoolIndex'),
  },
  [ModularTabKind.secondHand]: {
    load() {
      const { lat, long } = AppStore.getState().EventReducer.latLong
      const unfiltered = { order: '', goods_type: '', label_id: '', car_type: '' }
      return SecondHandApi.IndexGoodsList({ ...firstFive, ...unfiltered, lat, lng: long, is_index: 1 })
    },
    card: secondhandCard,
    openAll: () => NavigationService.navigate('SmHome'),
  },
}
