import type { ReactNode } from 'react'
import type { LatLng } from '../location/types'

interface Marker extends LatLng {
  key: string | number
  /** Stands on the point with the middle of its lower edge. */
  view: ReactNode
  onPress?(): void
}

/** A map that fills the box around it. */
export interface MapViewProps {
  /** The map goes there whenever this changes; in between the user moves it. */
  center: LatLng
  /** The level to begin with: 12 shows a town, 16 some streets. */
  zoom: number
  /** The map moves to show them all, each with its marker, whenever these change. */
  inView?: LatLng[]
  markers?: Marker[]
  scrollEnabled?: boolean
  showsZoomControls?: boolean
  /** A tap beside the markers. */
  onPress?(point: LatLng): void
  /** The user has moved the map and let it go. */
  onMoved?(center: LatLng): void
  /** Hears the level whenever the map has another, whoever has changed it. */
  onZoom?(zoom: number): void
}
