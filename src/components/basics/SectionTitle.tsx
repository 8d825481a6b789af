import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Icon } from '../media/Picture'
import { Text } from './Text'

interface Props {
  leftTitle?: string
  /** After the title, as "(选填)". */
  hint?: string
  /** Without it the link is the arrow alone. */
  rightTitle?: string
  /** Leads to more of it. */
  jumpMore?(): void
}

/** The heading of a block, from edge to edge. */
export const SectionTitle = ({ leftTitle, hint, rightTitle, jumpMore }: Props) => (
  <View style={styles.row}>
    <Text role="heading" numberOfLines={1} style={[look.heading, styles.title]}>
      {leftTitle}
      {!!hint && <Text style={styles.hint}> {hint}</Text>}
    </Text>
    {jumpMore && (
      <Pressable role="link" aria-label={`更多${leftTitle ?? ''}`} style={styles.link} onPress={() => jumpMore()}>
        <Text style={look.hint}>{rightTitle}</Text>
        <Icon picture="/zorGroup/more.png" width={15} height={25} />
      </Pressable>
    )}
  </View>
)

const HEADINGS = new Map([
  [1, { picture: '/home/News/title_choujiang2.png', width: 281, height: 72 }],
  [2, { picture: '/home/News/cyhxcj.png', width: 338, height: 64 }],
])

/** The picture above the goods of an activity. `source` is 1 on the home, 2 on the shops' home. */
export function ActivitySectionTitle({ source }: { source?: Id }) {
  const heading = HEADINGS.get(int(source))
  return <View style={styles.centred}>{heading && <Icon {...heading} resizeMode="stretch" />}</View>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: SW(84), backgroundColor: color.white },
  centred: { alignItems: 'center', paddingTop: SW(4), paddingBottom: SW(16) },
  title: { flex: 1, marginHorizontal: SW(30) },
  hint: { ...look.hint, fontWeight: '400' },
  link: { flexDirection: 'row', alignItems: 'center', gap: SW(8), height: '100%', paddingHorizontal: SW(30) },
})
