import { CarpoolApi } from '@/api/CarpoolApi'
import { HomeApi } from '@/api/HomeApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import type { ListAnswer } from '@/hooks/rows'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'
import { HouseRouteKind } from '@/utils/numberings'

export const ModularTabKind = { jobs: 0, professional: 1, houses: 2, carpool: 3, secondHand: 4 } as const

interface ModularLine {
  load(): Promise<ListAnswer>
  openAll(): void
}

const firstFive = { page: 1, limit: 5 }

/** What stands behind each of the home's tabs, by its `ModularTabKind`. */
export const modularLines: Record<number, ModularLine | undefined> = {
  [ModularTabKind.jobs]: {
    load: () => HomeApi.getIndexJobList(firstFive),
    openAll: () => NavigationService.navigate('AdvertiseFullTime'),
  },
  [ModularTabKind.professional]: {
    load: () => ProfessionalServicesApi.serviceIndex(firstFive),
    openAll: () => NavigationService.navigate('ProfessionalServicesHome'),
  },
  [ModularTabKind.houses]: {
    load: () => HomeApi.getIndexHouseList(firstFive),
    openAll: () => NavigationService.navigate('HouseTwoHand', { homeType: String(HouseRouteKind.secondHandHome) }),
  },
  [ModularTabKind.carpool]: {
    load: () => CarpoolApi.index(firstFive),
    openAll: () => NavigationService.navigate('CarpoolIndex'),
  },
  [ModularTabKind.secondHand]: {
    load() {
      const { lat, long } = AppStore.getState().EventReducer.latLong
      const unfiltered = { order: '', goods_type: '', label_id: '', car_type: '' }
      return SecondHandApi.IndexGoodsList({ ...firstFive, ...unfiltered, lat, lng: long, is_index: 1 })
    },
    openAll: () => NavigationService.navigate('SmHome'),
  },
}
