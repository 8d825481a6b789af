import { useLayoutEffect, useState, type ReactNode } from 'react'
import { Animated, PanResponder, StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { hasNativeAnimations } from '@/platform/system'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

export interface SwipeRow {
  /** Closes the row. */
  recenter(): void
}

interface Props<Item> {
  item?: Item
  onPressDeleteItem?(item: Item): void
  /** 1: a delete button is uncovered; else an empty area. */
  btnType?: number
  /** Of the button. */
  caption?: string
  /** Of the uncovered area, in design units. */
  rightBtnWidth?: number
  /** Before the button's icon, in design units. */
  paddingLeftLength?: number
  backgroundColor?: string
  onOpen?(row: SwipeRow): void
  onClose?(): void
  /** A list stands still from here until the release. */
  onSwipeStart?(): void
  onSwipeRelease?(): void
  children?: ReactNode
}

/** A list's row that a swipe to the left opens to a delete button. A press on the open row closes it. */
export function SwipeDeleteRow<Item>(props: Props<Item>) {
  const {
    item,
    btnType,
    caption = t('delete'),
    rightBtnWidth = 0,
    paddingLeftLength = 0,
    backgroundColor,
    children,
  } = props
  const width = rightBtnWidth && SW(rightBtnWidth)
  const [isMoved, setIsMoved] = useState(false)
  const [swipe] = useState(() => createSwipe(setIsMoved))
  useLayoutEffect(() => {
    Object.assign(swipe.now, { width, owner: props })
  })
  return (
    <View style={styles.row}>
      <View style={[styles.area, { width }]}>
        {btnType === 1 && (
          <Pressable
            role="button"
            style={[styles.button, { backgroundColor, paddingLeft: SW(60 + paddingLeftLength) }]}
            onPress={() => props.onPressDeleteItem?.(item as Item)}
          >
            <Icon picture="/MoxAdvertise/user/themeDelIcon.png" width={30} height={32} style={styles.icon} />
            <Text style={CommonStyles.twlefFontTextF}>{caption}</Text>
          </Pressable>
        )}
      </View>
      <Animated.View {...swipe.panHandlers} style={[styles.content, { transform: [{ translateX: swipe.left }] }]}>
        {children}
        {/* A mouse ends its swipe on what it has moved, and would press that. */}
        {isMoved && (
          <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={swipe.close} />
        )}
      </Animated.View>
    </View>
  )
}

/** The row's movement. It reads what the owner last passed from `now`, since one gesture outlives many renderings. */
function createSwipe(setIsMoved: (isMoved: boolean) => void) {
  const now: { width: number; owner: Pick<Props<never>, 'onOpen' | 'onClose' | 'onSwipeStart' | 'onSwipeRelease'> } = {
    width: 0,
    owner: {},
  }
  const left = new Animated.Value(0)
  let from = 0
  const settle = (to: number) => {
    from = to
    Animated.timing(left, { toValue: to, duration: 150, useNativeDriver: hasNativeAnimations }).start(
      ({ finished }) => finished && setIsMoved(to !== 0),
    )
  }
  const close = () => {
    settle(0)
    now.owner.onClose?.()
  }
  const release = (dx: number) => {
    const isOpen = now.width > 0 && from + dx < -now.width / 2
    now.owner.onSwipeRelease?.()
    if (!isOpen) return close()
    settle(-now.width)
    now.owner.onOpen?.({ recenter: () => settle(0) })
  }
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderGrant() {
      setIsMoved(true)
      now.owner.onSwipeStart?.()
    },
    onPanResponderMove: (_, { dx }) => left.setValue(Math.min(0, Math.max(-now.width, from + dx))),
    onPanResponderRelease: (_, { dx }) => release(dx),
    onPanResponderTerminate: (_, { dx }) => release(dx),
  })
  return { now, left, close, panHandlers }
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  content: {
    backgroundColor: color.white,
    touchAction: 'pan-y',
    userSelect: 'none',
  } as object,
  area: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: SW(10) },
})
