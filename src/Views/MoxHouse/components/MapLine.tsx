/*
 * Draws an address line that is also a link, handing the place it was given on to the map screen.
 */
import type { ReactNode } from 'react'
import { Line } from '@/components/cards/listing'
import { pointOf } from '@/components/maps/MarkerMapView'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface Props {
  lng?: Id
  lat?: Id
  address?: string
  children: ReactNode
}

/** Tells where a house is, and leads to the map if that can show it. */
export function MapLine({ children, ...place }: Props) {
  // Decides both whether a press works and whether the icon at the end shows, so the two cannot
  // disagree.
  const isOnMap = !!pointOf(place)
  // Coordinates alone are not enough: a missing or empty address hides the line and its children.
  if (!place.address) return null
  return (
    <Pressable
      role="link"
      hitSlop={SW(24)}
      disabled={!isOnMap}
      onPress={() => NavigationService.navigate('AdvertiseSeekMap', place)}
    >
      <Line>
        {children}
        {isOnMap && <Icon picture="/MoxHouse/more.png" width={15} height={25} />}
      </Line>
    </Pressable>
  )
}
