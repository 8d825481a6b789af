// What cards are made of, and many a line outside of them. The gallery shows it: `Line`, `Tag`, `Card`.
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { lineOf, ST, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { Ground, Icon, Photo } from '../media/Picture'

/** Most cards take the open platforms' layout on the home only. */
export const useOpenLayout = (isHome?: boolean) => useAppState(ButtonTexts.getOpenPlatform) && !!isHome

/** The pieces that aren't empty, with the separator between them. */
export const joined = (separator: string, ...pieces: unknown[]) => pieces.filter(Boolean).join(separator)

/** Texts, signs and buttons side by side. */
export const Line = ({ style, ...view }: ViewProps) => <View {...view} style={[styles.line, style]} />

/** Keeps what follows it at the line's right end. */
export const Gap = () => <View style={styles.gap} />

interface Words {
  children?: ReactNode
  style?: StyleProp<TextStyle>
}

/** A text that is cut where its line grows too tight. */
export const Cut = ({ lines = 1, style = look.secondary, children }: Words & { lines?: number }) => (
  <Text numberOfLines={lines} style={[styles.cut, style]}>
    {children}
  </Text>
)

/** A word or two on a ground of their own, which give way to nothing. `card` has other colours for them. */
export const Tag = ({ style, children }: Words) => (
  <Text numberOfLines={1} style={[styles.tag, style]}>
    {children}
  </Text>
)

/** Tags in one line; those that don't fit are clipped whole. */
export const Labels = ({ texts, most, style }: { texts?: string[]; most?: number; style?: StyleProp<TextStyle> }) => (
  <Line style={styles.labels}>
    {listOf(texts)
      .slice(0, most)
      .map((text, i) => (
        <Tag key={i} style={style}>
          {text}
        </Tag>
      ))}
  </Line>
)

/** Larger ones for a detail, in as many lines as they need. */
export const DetailLabels = ({ texts }: { texts?: string[] }) => (
  <View style={styles.detailLabels}>
    {listOf(texts).map((text, i) => (
      <Tag key={i} style={styles.detailLabel}>
        {text}
      </Tag>
    ))}
  </View>
)

/** A word on a picture. */
export const Flag = ({ picture, style, children }: Words & { picture: string }) => (
  <View>
    <Ground picture={picture} />
    <Tag style={[styles.flag, style]}>{children}</Tag>
  </View>
)

export const OrangeFlag = ({ children }: Words) => <Flag picture="/home/News/personBG@2x.png">{children}</Flag>

/** The small picture before the title of what pays its sharer. */
export const Marker = ({ uri }: { uri?: string }) => !!uri && <Icon picture={uri} width={45} height={40} />

interface WayProps {
  from?: string
  to?: string
  /** Where the two lie, if that is to be told. */
  areas?: [from: string, to: string]
  /** On its own page nothing is cut. */
  isWhole?: boolean
  children?: ReactNode
}

/** From where to where, around a picture of what goes there. */
export const Way = ({ from, to, areas = ['', ''], isWhole, children }: WayProps) => {
  const lines = isWhole ? 0 : 2
  return (
    <Line>
      <End name={from} area={areas[0]} word="出发地" lines={lines} />
      <View style={styles.between}>{children}</View>
      <End name={to} area={areas[1]} word="目的地" lines={lines} />
    </Line>
  )
}

const End = ({ name, area, word, lines }: { name?: string; area: string; word: string; lines: number }) => (
  <View style={styles.end}>
    <Cut lines={lines} style={[look.cardTitle, styles.centred]}>
      {name}
    </Cut>
    {!!area && (
      <Cut lines={lines} style={[look.hint, styles.centred]}>
        {area}
      </Cut>
    )}
    <Text style={look.time}>{word}</Text>
  </View>
)

export const Avatar = ({ uri }: { uri?: string }) => <Photo uri={uri} style={styles.avatar} />

export const Pill = ({ style, children }: Words) => <Text style={[styles.pill, style]}>{children}</Text>

const TAG_HEIGHT = SW(34)
const onTheme = { color: color.textBlockColor, backgroundColor: color.themeColor, fontWeight: '700' } as const

const panel = { padding: SW(20), borderRadius: SW(16), backgroundColor: color.white }

export const card = StyleSheet.create({
  column: { gap: SW(14), padding: SW(24), backgroundColor: color.white },
  row: { flexDirection: 'row', gap: SW(20), padding: SW(20), backgroundColor: color.white },
  beside: { flex: 1, justifyContent: 'space-between', gap: SW(6) },
  hairline: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  frame: { borderWidth: 1, borderColor: color.borderBottomColor, borderRadius: SW(16) },
  /** On a grey page. */
  panel,
  /** The same as a row of a list, with room around it. */
  apart: { ...panel, marginTop: SW(20), marginHorizontal: SW(30) },
  /** Over a coloured ground. */
  raised: { borderRadius: SW(16), boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)' },
  price: { ...look.price, fontSize: ST(32) },
  yuan: { fontSize: ST(22) },
  themeTag: onTheme,
  orangeTag: { color: color.white, backgroundColor: color.orange },
  outlinedTag: {
    color: color.orange,
    backgroundColor: color.clear,
    borderWidth: 1,
    borderColor: '#FDC199',
    lineHeight: lineOf(TAG_HEIGHT - 2),
  },
  cornerTag: {
    ...onTheme,
    position: 'absolute',
    borderRadius: 0,
    borderTopLeftRadius: SW(12),
    borderBottomRightRadius: SW(12),
  },
})

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: SW(10) },
  gap: { flexGrow: 1 },
  cut: { flexShrink: 1 },
  labels: { flexWrap: 'wrap', height: TAG_HEIGHT, rowGap: TAG_HEIGHT, overflow: 'hidden' },
  tag: {
    flexShrink: 0,
    paddingHorizontal: SW(10),
    borderRadius: SW(6),
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
    color: color.textGrayColorFirst,
    fontSize: ST(20),
    lineHeight: lineOf(TAG_HEIGHT),
  },
  detailLabels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(16), rowGap: SW(10) },
  detailLabel: {
    maxWidth: '100%',
    paddingHorizontal: SW(16),
    borderRadius: SW(8),
    fontSize: ST(24),
    lineHeight: ST(48),
  },
  flag: { paddingHorizontal: SW(14), backgroundColor: color.clear, color: color.orange },
  end: { flex: 1, alignItems: 'center', gap: SW(4), paddingVertical: SW(8) },
  centred: { textAlign: 'center' },
  between: { alignItems: 'center', gap: SW(4), width: SW(90) },
  avatar: { width: SW(40), height: SW(40), borderRadius: SW(20) },
  pill: {
    ...onTheme,
    flexShrink: 0,
    paddingHorizontal: SW(20),
    borderRadius: SW(24),
    overflow: 'hidden',
    fontSize: ST(22),
    lineHeight: ST(48),
  },
})
