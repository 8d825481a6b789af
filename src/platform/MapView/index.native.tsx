/*
 * Shows the map through the native views AMapView and AMapMarker. Both are looked up once, when
 * the module loads, and without AMapView the component draws an empty box instead. Camera props
 * pass straight through, while events come back wrapped in nativeEvent and are unpacked before the
 * caller's optional callbacks get them.
 */
import type { ReactNode } from 'react'
import {
  requireNativeComponent,
  StyleSheet,
  UIManager,
  View,
  type NativeSyntheticEvent,
  type ViewProps,
} from 'react-native'
import type { LatLng } from '../location/types'
import type { MapViewProps } from './types'

type Told = (event: NativeSyntheticEvent<LatLng>) => void
/**
 * Markers travel as children, not as a prop, and the callbacks are retyped because the host hands
 * over events instead of bare values.
 */
type HostProps = ViewProps &
  Omit<MapViewProps, 'markers' | 'onPress' | 'onMoved' | 'onZoom'> & {
    onMapPress: Told
    onMoved: Told
    onZoom(event: NativeSyntheticEvent<{ zoom: number }>): void
  }

/** The map service's views, in a build that links them. */
const host = UIManager.hasViewManagerConfig('AMapView') && {
  Map: requireNativeComponent<HostProps>('AMapView'),
  Marker: requireNativeComponent<{ point: LatLng; onMarkerPress?(): void; children: ReactNode }>('AMapMarker'),
}

export function MapView({
  markers = [],
  scrollEnabled = true,
  showsZoomControls = true,
  onPress,
  onMoved,
  onZoom,
  ...camera
}: MapViewProps) {
  // The same style keeps the layout equal whether or not the view is there.
  if (!host) return <View style={styles.map} />
  return (
    <host.Map
      {...camera}
      style={styles.map}
      scrollEnabled={scrollEnabled}
      showsZoomControls={showsZoomControls}
      onMapPress={({ nativeEvent }) => onPress?.(nativeEvent)}
      onMoved={({ nativeEvent }) => onMoved?.(nativeEvent)}
      onZoom={({ nativeEvent }) => onZoom?.(nativeEvent.zoom)}
    >
      {markers.map(({ key, latitude, longitude, view, onPress }) => (
        <host.Marker key={key} point={{ latitude, longitude }} onMarkerPress={onPress}>
          {view}
        </host.Marker>
      ))}
    </host.Map>
  )
}

const styles = StyleSheet.create({ map: { flex: 1 } })
