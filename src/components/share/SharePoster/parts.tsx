/*
 * Draws the pieces posters are built from: rows, cut texts, pictures, the platform badge and the
 * QR code. Callers give sizes as plain numbers, such as 56, and the pieces scale them with SW or
 * ST. The sharer and the code are not passed as props: QrCode and PlatformBadge read them from the
 * Loaded context, which SharePoster fills, and draw again when its value changes. Until a request
 * has answered, that value lacks its part, so the readers must cope with undefined.
 */
import { createContext, use, type ReactNode } from 'react'
import { StyleSheet, View, type ImageStyle, type TextProps, type ViewProps } from 'react-native'
import { Image } from '@/platform/Image'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../../basics/Text'
import { Icon } from '../../media/Picture'
import type { usePoster } from '../usePoster'

export type Profile = { user_pic?: string; user_name?: string; platform_name?: string }

/** What the poster asks the server for; each is missing until it has come. */
export const Loaded = createContext<{ sharer?: Profile; qrCode?: ReturnType<typeof usePoster>['qrCode'] }>({})

/**
 * The caller's style comes last and wins: Pin narrows the gap from SW(10) to SW(6) this way.
 */
export const Row = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.row, style]} />

/** Takes what room its row leaves. */
export const Rest = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.rest, style]} />

/** A text that is cut, after one line unless it is given more. */
export const Line = ({ lines = 1, style, ...props }: TextProps & { lines?: number }) => (
  <Text {...props} numberOfLines={lines} style={[styles.line, style]} />
)

export const Title = ({ lines = 2, children }: { lines?: number; children: ReactNode }) => (
  <Line lines={lines} style={[look.cardTitle, styles.title]}>
    {children}
  </Line>
)

interface PhotoProps {
  uri?: Id | null
  width?: number
  height?: number
  style?: ImageStyle
}

/**
 * An id that is a number is turned into text for Image; null, 0 and an empty text give no address,
 * and the coloured ground keeps the place. `style` stands after the size and the radius, so it can
 * override both.
 */
export const Photo = ({ uri, width = 442, height = 348, style }: PhotoProps) => (
  <Image uri={uri ? String(uri) : undefined} style={[styles.photo, { width: SW(width), height: SW(height) }, style]} />
)

/**
 * The radius is the whole side, more than the half a circle needs, so the picture is round at any
 * `size`.
 */
export const Avatar = ({ uri, size = 56 }: { uri?: Id | null; size?: number }) => (
  <Photo uri={uri} width={size} height={size} style={{ borderRadius: SW(size) }} />
)

/**
 * Before the code has come, the spread adds nothing and the square stays empty at its full size,
 * so the poster does not shift later. The style follows the spread, so the size given here holds.
 */
export const QrCode = ({ size }: { size: number }) => (
  <Image aria-label="二维码" {...use(Loaded).qrCode} style={{ width: SW(size), height: SW(size) }} />
)

export const Tag = ({ children }: { children: ReactNode }) => (
  <View style={styles.tag}>
    <Line style={styles.tagText}>{children}</Line>
  </View>
)

/**
 * Draws nothing while the profile is loading or when it names no platform.
 */
export function PlatformBadge() {
  const name = use(Loaded).sharer?.platform_name
  return (
    !!name && (
      <View style={styles.badge}>
        <Line style={styles.badgeText}>{name}</Line>
      </View>
    )
  )
}

/** The top of a card: whose it is, and the platform at the right. */
export const Owner = ({ picture, children }: { picture?: Id | null; children?: ReactNode }) => (
  <Row>
    {!!picture && <Avatar uri={picture} />}
    <Rest>{children}</Rest>
    <PlatformBadge />
  </Row>
)

export const Price = ({ sign = '￥', children }: { sign?: string; children: ReactNode }) => (
  <Line style={look.price}>
    <Text style={styles.sign}>{sign}</Text>
    {children}
  </Line>
)

/**
 * The `!!` matters: a bare 0 or empty text would be handed on as a child, and React Native allows
 * text only inside a Text.
 */
export const Pin = ({ place }: { place?: Id | null }) =>
  !!place && (
    <Row style={styles.pin}>
      <Icon picture="/share/landmark.png" width={20} height={24} />
      <Line style={look.time}>{place}</Line>
    </Row>
  )

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: SW(10) },
  rest: { flex: 1, minWidth: 0 },
  line: { flexShrink: 1 },
  title: { lineHeight: ST(40) },
  photo: { borderRadius: SW(12), backgroundColor: color.inputBackground },
  tag: { paddingHorizontal: SW(10), paddingVertical: SW(2), borderRadius: SW(8), backgroundColor: '#E3F8FB' },
  tagText: { fontSize: ST(20), color: '#0A8099' },
  badge: {
    maxWidth: SW(200),
    paddingHorizontal: SW(10),
    paddingVertical: SW(3),
    borderRadius: SW(20),
    backgroundColor: 'rgba(250, 100, 0, 0.1)',
  },
  badgeText: { fontSize: ST(18), color: color.orange },
  sign: { fontSize: ST(22) },
  pin: { columnGap: SW(6) },
})
