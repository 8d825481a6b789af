/*
 * Shows short notices one at a time in a vertical carousel, each page a link that reports its id
 * to `open`. It keeps no state and passes the carousel settings through.
 */
import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Carousel } from '../media/Carousel'

/**
 * `title` may be missing; the page can still be pressed.
 */
export interface Notice {
  id: Id
  title?: string
}

/**
 * `first`, `turnsAfter` and `style` are not read here: they reach `Carousel` through the rest
 * props, so their names must match its own.
 */
interface Props {
  notices: Notice[]
  /** The one that it begins with. */
  first?: number
  turnsAfter: number
  style: StyleProp<ViewStyle>
  /** Follows each title. */
  children: ReactNode
  /**
   * Gets the id of the page that was pressed, not its position.
   */
  open(id: Id): void
}

/** Titles that roll upwards, one at a time. */
export const NoticeStrip = ({ notices, children, open, ...carousel }: Props) => (
  <Carousel
    vertical
    items={notices}
    {...carousel}
    renderPage={({ id, title }) => (
      <Pressable role="link" style={styles.notice} onPress={() => open(id)}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {children}
      </Pressable>
    )}
  />
)

/**
 * The title takes the free width and is cut to one line, so what follows it stays at the right
 * edge.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingHorizontal: SW(18) },
  title: { flex: 1, fontSize: ST(26), color: color.textGrayColor },
})
