/*
 * Draws a movable map on a canvas and lays the markers over it as HTML elements. One camera state
 * decides both: pointer drags, pinches, the wheel, the buttons and changed props all replace it,
 * and the canvas and marker offsets follow from it. Screen positions are measured from the map's
 * middle throughout, as the camera functions expect. Refs hold the gesture under way, so that the
 * click after a press can still tell a tap from a drag.
 */
import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type MouseEvent,
  type PointerEvent,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { cameraOver, moved, offsetOf, placeAt, project, type Camera, type Point } from './camera'
import { drawLandscape } from './landscape.web'
import type { MapViewProps } from './types'

const MIDDLE = { x: 0, y: 0 }
/** A finger that strays no further has tapped. */
const TAP_POINTS = 6

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)
const between = (a: Point, b: Point) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 })

export function MapView({
  center,
  zoom,
  inView = [],
  markers = [],
  scrollEnabled = true,
  showsZoomControls = true,
  onPress,
  onMoved,
  onZoom,
}: MapViewProps) {
  const surface = useRef<HTMLDivElement>(null)
  const canvas = useRef<HTMLCanvasElement>(null)
  // The last known position of each pressed pointer, by its id.
  const fingers = useRef(new Map<number, Point>())
  // The length of the whole path, not the distance from the start: a finger that goes out and
  // returns has still dragged. It is kept after lifting, because the click comes later and reads
  // it.
  const travelled = useRef(0)
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const [camera, setCamera] = useState<Camera>({ ...project(center), zoom })

  const [followed, setFollowed] = useState(center)
  // Compared by value, so a caller may pass a new object with the same coordinates on each render
  // without undoing the user's moves. Object.is also lets NaN equal itself, which would otherwise
  // set state on every render.
  if (!Object.is(followed.latitude, center.latitude) || !Object.is(followed.longitude, center.longitude)) {
    setFollowed(center)
    setCamera({ ...camera, ...project(center) })
  }
  const [shown, setShown] = useState('[]')
  const asked = JSON.stringify(inView)
  // Waits for a measured height, since fitting the places needs the size. An emptied list is noted
  // as shown but leaves the camera alone: there would be no bounds to fit.
  if (shown !== asked && height) {
    setShown(asked)
    if (inView.length) setCamera(cameraOver(inView, { width, height }))
  }

  // A new width or height attribute clears a canvas and resets its transform, so both are restored
  // here before the browser paints. The transform lets the drawing count in CSS pixels on dense
  // screens.
  useLayoutEffect(() => {
    const pen = canvas.current?.getContext('2d')
    if (!pen) return
    pen.setTransform(devicePixelRatio, 0, 0, devicePixelRatio, 0, 0)
    drawLandscape(pen, camera, width, height)
  }, [camera, width, height])

  const tellZoom = useEffectEvent((zoom: number) => onZoom?.(zoom))
  // Runs after the first render too, so the caller also hears the starting level.
  useEffect(() => tellZoom(camera.zoom), [camera.zoom])

  function pointOf({ clientX, clientY }: MouseEvent) {
    const box = canvas.current!.getBoundingClientRect()
    return { x: clientX - box.left - box.width / 2, y: clientY - box.top - box.height / 2 }
  }

  function touch(event: PointerEvent) {
    // The primary pointer begins a new gesture, so nothing left of an earlier one may count. This
    // comes before the check of scrollEnabled, as taps need the reset on a fixed map too.
    if (event.isPrimary) {
      fingers.current.clear()
      travelled.current = 0
    }
    if (!scrollEnabled) return
    fingers.current.set(event.pointerId, pointOf(event))
    ;(event.target as Element).setPointerCapture(event.pointerId)
  }

  function drag(event: PointerEvent) {
    const from = fingers.current.get(event.pointerId)
    if (!from) return
    const to = pointOf(event)
    // Found by identity, so it must run before the new position is stored: afterwards the moving
    // finger would itself differ from its old point and pass for the other one.
    const other = [...fingers.current.values()].find((finger) => finger !== from)
    fingers.current.set(event.pointerId, to)
    travelled.current += distance(from, to)
    if (!other) return setCamera((now) => moved(now, from, to))
    // Fingers going from 100 to 200 points apart give log2(2) = 1 level. A distance of 0 counts as
    // 1, which keeps the result finite.
    const levels = Math.log2((distance(to, other) || 1) / (distance(from, other) || 1))
    setCamera((now) => moved(now, between(from, other), between(to, other), levels))
  }

  const isTap = () => travelled.current <= TAP_POINTS

  function lift({ pointerId }: PointerEvent) {
    // Deleting fails for a pointer that was never stored, as on a fixed map. Otherwise only the
    // last finger to leave reports the move, and a tap reports none.
    if (fingers.current.delete(pointerId) && !fingers.current.size && !isTap()) onMoved?.(placeAt(camera))
  }

  const zoomBy = (levels: number) => setCamera((now) => moved(now, MIDDLE, MIDDLE, levels))

  // React's own listener is passive: the page would scroll along, or grow under a touchpad's pinch.
  useEffect(() => {
    if (!scrollEnabled) return
    const element = surface.current
    function turn(event: WheelEvent) {
      event.preventDefault()
      // 300 units of downward wheel zoom out by one level. The updater form in zoomBy reads the
      // current camera, so this listener can outlive many renders.
      zoomBy(-event.deltaY / 300)
    }
    element?.addEventListener('wheel', turn, { passive: false })
    return () => element?.removeEventListener('wheel', turn)
  }, [scrollEnabled])

  return (
    <View testID="map" style={styles.map} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <div
        ref={surface}
        style={{ ...fill, userSelect: 'none', touchAction: scrollEnabled ? 'none' : 'auto' }}
        onPointerDown={touch}
        onPointerMove={drag}
        onPointerUp={lift}
        onPointerCancel={lift}
      >
        <canvas
          ref={canvas}
          width={width * devicePixelRatio}
          height={height * devicePixelRatio}
          style={fill}
          onClick={(event) => isTap() && onPress?.(placeAt(camera, pointOf(event)))}
        />
        {markers.map((marker) => {
          const { x, y } = offsetOf(camera, marker)
          // The first shift leads from the map's middle to the place; the second, in percent of
          // the marker's own size, puts the middle of its lower edge there.
          const transform = `translate(${x}px, ${y}px) translate(-50%, -100%)`
          return (
            <div
              key={marker.key}
              data-testid="marker"
              style={{ ...standing, transform }}
              onClick={() => isTap() && marker.onPress?.()}
            >
              {marker.view}
            </div>
          )
        })}
      </div>
      {showsZoomControls && (
        <div style={controls}>
          <button aria-label="放大" style={control} onClick={() => zoomBy(1)}>
            +
          </button>
          <button aria-label="缩小" style={control} onClick={() => zoomBy(-1)}>
            −
          </button>
        </div>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ map: { flex: 1, overflow: 'hidden' } })
const fill: CSSProperties = { position: 'absolute', width: '100%', height: '100%' }
const standing: CSSProperties = { position: 'absolute', left: '50%', top: '50%', width: 'max-content' }
const controls: CSSProperties = {
  position: 'absolute',
  right: 12,
  bottom: 16,
  display: 'grid',
  gap: 1,
  borderRadius: 8,
  overflow: 'hidden',
  background: '#EEE',
  boxShadow: '0 1px 6px #0003',
}
const control: CSSProperties = { width: 44, height: 44, border: 0, background: '#FFF', color: '#555', fontSize: 22 }
