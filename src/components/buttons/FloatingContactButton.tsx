import { useLayoutEffect, useState, type ComponentProps } from 'react'
import { PanResponder, StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { useLoad } from '@/hooks/useLoad'
import { screenH, screenW } from '@/utils/ScreenUtils'
import { isOne, within, type Id } from '@/utils/values'
import { showPictures } from '../media/showPictures'
import { PictureButton } from './PictureButton'

interface Contact {
  is_enterprise_wechat: Id
  enterprise_wechat_icon: string
  enterprise_wechat_cover_pic: string
}

/** In points above the lower edge of the page. */
interface Heights {
  /** Where the button begins. */
  bottom?: number
  lowest?: number
  highest?: number
}

interface Props extends Heights {
  /** Whose contact: 1 the home's, 2 that of the shops, 3 that of recruitment. */
  type: 1 | 2 | 3
}

/** The way to customer service, where the platform offers one. A press shows the contact's picture. */
export function FloatingContactButton({ type, ...heights }: Props) {
  const { data } = useLoad(() => CommonApi.getEnterpriseWechatInfo<Contact>({ type }), [type])
  const open = () => showPictures([data.enterprise_wechat_cover_pic ?? ''])
  return (
    isOne(data.is_enterprise_wechat) && (
      <FloatingButton label="联系客服" picture={data.enterprise_wechat_icon} onPress={open} {...heights} />
    )
  )
}

type ButtonProps = Pick<ComponentProps<typeof PictureButton>, 'label' | 'picture' | 'onPress'>

/** Floats over the page, whose last child it is, and can be dragged aside. */
export function FloatingButton({ label, picture, onPress, ...heights }: ButtonProps & Heights) {
  const [place, setPlace] = useState({ left: screenW - SIDE - 20, bottom: heights.bottom ?? 100 })
  const [drag] = useState(() => createDrag(place, heights, setPlace))
  useLayoutEffect(() => drag.follow(onPress))
  const transform = [{ translateX: place.left }, { translateY: -place.bottom }]
  return (
    <View style={styles.page} onLayout={drag.measure}>
      <View {...drag.panHandlers} style={[styles.handle, { transform }]}>
        <PictureButton label={label} picture={picture} width={80} onPress={onPress} />
      </View>
    </View>
  )
}

const SIDE = 40
/** A finger that presses moves this far without meaning to. */
const TREMBLE = 4

type Place = { left: number; bottom: number }

function createDrag(place: Place, heights: Heights, onMove: (place: Place) => void) {
  const { lowest = 0, highest = screenH - 100 } = heights
  let pageHeight = screenH
  let start = place
  let isDragged = false
  let onTap = () => {}
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant() {
      start = place
      isDragged = false
    },
    onPanResponderMove(_, { dx, dy }) {
      isDragged ||= Math.hypot(dx, dy) > TREMBLE
      if (!isDragged) return
      place = {
        left: within(0, start.left + dx, screenW - SIDE),
        bottom: within(lowest, start.bottom - dy, Math.min(highest, pageHeight - SIDE)),
      }
      onMove(place)
    },
    onPanResponderRelease(event) {
      event.preventDefault() // or the browser's click, which follows a touch, would close what has just opened
      if (!isDragged) onTap()
    },
  })
  const measure = ({ nativeEvent }: LayoutChangeEvent) => (pageHeight = nativeEvent.layout.height)
  return { panHandlers, measure, follow: (press: () => void) => void (onTap = press) }
}

const styles = StyleSheet.create({
  page: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  // It takes fingers and the mouse, so that no drag ends in a press. The button within is for keys and screen readers.
  handle: {
    position: 'absolute',
    left: -2,
    bottom: -2,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE + 4,
    height: SIDE + 4,
    pointerEvents: 'box-only',
    cursor: 'pointer',
    userSelect: 'none',
    touchAction: 'none',
  } as object,
})
