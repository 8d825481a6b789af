import { NavigationService } from '@/router/NavigationService'
import { HouseRouteKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** A development has a page of its own; all other kinds share one. */
export const openHouse = ({ id }: { id: Id }, type: Id) =>
  int(type) === HouseRouteKind.newDevelopment
    ? NavigationService.navigate('HouseNewBuiltInfo', { id })
    : NavigationService.navigate('HouseInfo', { id, type })
