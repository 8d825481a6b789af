import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '../../styles'
import { ST, SW } from '../../utils/ScreenUtils'
import { SmallButton } from '../buttons/small'
import { Icon } from '../media/Picture'
import { Paragraph } from './Placeholders'
import { Text } from './Text'

interface Props {
  ref?: Ref<View>
  title?: string
  /** After the title, as "(选填)". */
  hint?: string
  /** Leads to more of it. */
  onMore?(): void
  children?: ReactNode
}

/** A part of a detail, under its heading. */
export const DetailPart = ({ ref, title, hint, onMore, children }: Props) => (
  <View ref={ref} style={styles.part}>
    {!!title && (
      <View style={styles.heading}>
        <View style={styles.tab} />
        <Text role="heading" style={look.heading}>
          {title}
          {!!hint && <Text style={styles.hint}> {hint}</Text>}
        </Text>
        <View style={styles.rule} />
        {onMore && (
          <SmallButton label={`更多${title}`} onPress={onMore}>
            <Text style={look.hint}>更多</Text>
            <Icon picture="/zorGroup/more.png" width={15} height={25} />
          </SmallButton>
        )}
      </View>
    )}
    <View style={styles.content}>{children}</View>
  </View>
)

/** A label and what is to be said there, as ["学历：", "大专"]. */
export type Fact = [label: string, value: unknown]

const isThere = (value: unknown) => ![undefined, null, false, ''].includes(value as string)

/** What isn't known is left out. In two columns each has one line. */
export const Facts = ({ facts, inColumns }: { facts: Fact[]; inColumns?: boolean }) => (
  <View style={inColumns && styles.columns}>
    {facts
      .filter(([, value]) => isThere(value))
      .map(([label, value]) => (
        <Text key={label} numberOfLines={inColumns ? 1 : undefined} style={[styles.fact, inColumns && styles.cell]}>
          <Text style={styles.label}>{label}</Text>
          {String(value)}
        </Text>
      ))}
  </View>
)

export const DetailSkeleton = () => (
  <View style={styles.skeleton}>
    <Paragraph widths={[60, 30, 80]} />
    <Paragraph widths={[30, 100]} />
    <Paragraph widths={[30, 100, 100, 100, 40]} />
  </View>
)

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SW(22), paddingRight: SW(30) },
  tab: {
    width: SW(12),
    height: SW(34),
    borderTopRightRadius: SW(8),
    borderBottomRightRadius: SW(8),
    backgroundColor: color.themeColor,
  },
  hint: { ...look.hint, fontWeight: '400' },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: color.borderGray },
  part: { gap: SW(20), paddingTop: SW(32) },
  content: { gap: SW(16), paddingHorizontal: SW(30) },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingRight: SW(16) },
  fact: { ...look.body, lineHeight: ST(48) },
  label: { color: color.textGrayColorTwo },
  skeleton: { gap: SW(60), padding: SW(30) },
})
