import type { ReactNode } from 'react'
import { NavigationService } from '../../router/NavigationService'
import { JobKind } from '../../utils/numberings'
import { int, type Id } from '../../utils/values'
import { CarpoolItemCard, type CarpoolPost } from '../cards/CarpoolItemCard'
import { HouseItemCard, type HouseListItem } from '../cards/HouseItemCard'
import { HouseWantedCard, type HouseWantedPost } from '../cards/HouseWantedCard'
import { JobCallCard, JobItemCard, type JobListItem } from '../cards/JobCards'
import { openHouse } from '../cards/openHouse'
import { SecondhandPostCard, type SecondhandPost } from '../cards/SecondhandPostCard'
import { ProServiceType, ServiceItemCard, type ProServiceItem } from '../cards/ServiceItemCard'
import { ModularTabKind } from './modularLines'

const jobCard = (job: JobListItem) =>
  int(job.position_type) === JobKind.partTime ? (
    <JobCallCard jobItem={job} type={JobKind.partTime} />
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

const cards: Record<number, (record: never) => ReactNode> = {
  [ModularTabKind.jobs]: jobCard,
  [ModularTabKind.professional]: serviceCard,
  [ModularTabKind.houses]: houseCard,
  [ModularTabKind.carpool]: carpoolCard,
  [ModularTabKind.secondHand]: secondhandCard,
}

/** A record of the list behind one of the home's tabs. */
export default function ModularCard({ kind, record }: { kind: number; record: object }) {
  return cards[kind]?.(record as never)
}
