import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { present } from '@/hooks/present'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { DetailPart } from '../basics/DetailPart'
import { Text } from '../basics/Text'
import { CloseButton } from '../buttons/PictureButton'
import { SlideModal } from '../dialogs/SlideModal'

/** Something that members may do a number of times. */
export interface Right {
  title?: string
  /** How many are left. */
  total_num?: Id
  /** What it is for. */
  content?: string
  end_time?: string
}

/** What is left of a membership. A press tells more. */
export const RightsPart = <One extends Right>({ rights, show }: { rights?: One[]; show(right: One): void }) => (
  <DetailPart title="套餐内剩余可用">
    <View style={styles.grid}>
      {listOf(rights).map((right, at) => (
        <Pressable key={at} role="button" style={styles.cell} onPress={() => show(right)}>
          <Text numberOfLines={1} style={styles.count}>
            {right.total_num}
          </Text>
          <Text numberOfLines={2} style={[look.secondary, styles.centred]}>
            {right.title}
          </Text>
          {!!right.content && (
            <>
              <Text numberOfLines={2} style={[look.hint, styles.centred]}>
                {right.content}
              </Text>
              <Text style={look.time}>{right.end_time}</Text>
            </>
          )}
        </Pressable>
      ))}
    </View>
  </DetailPart>
)

/** Since when and until when somebody is a member of this level. */
export interface Level {
  vip_name?: string
  end_time?: string
}

export const showLevels = (levels: Level[]) =>
  show(
    '会员详情',
    levels.map(({ vip_name, end_time }, at) => (
      <View key={at}>
        <Text style={[look.cardTitle, styles.centred]}>{vip_name}</Text>
        <Text style={[look.secondary, styles.centred]}>到期时间：{end_time}</Text>
      </View>
    )),
  )

/** A package that has brought a right, how often, and until when. */
type Package = [title?: string, count?: Id, end_time?: string]

export const showPackages = (packages: Package[]) =>
  show(
    '剩余套餐可用',
    <>
      <Cells isHead cells={['套餐', '次数', '到期时间']} />
      {packages.map(([title, count, end_time], at) => (
        <Cells key={at} cells={[title, `${count}次`, end_time]} />
      ))}
    </>,
  )

const Cells = ({ cells, isHead }: { cells: (string | undefined)[]; isHead?: boolean }) => (
  <View style={styles.cells}>
    {cells.map((text, at) => (
      <Text key={at} style={[isHead ? look.hint : look.body, styles.centred, at !== 1 && styles.wide]}>
        {text}
      </Text>
    ))}
  </View>
)

/** In the middle of the screen, until it is closed. */
const show = (heading: string, body: ReactNode) =>
  void present<void>(
    (end) => (
      <SlideModal modalVisible clickCancel={() => end()}>
        <View role="dialog" aria-label={heading} style={styles.dialog}>
          <Text style={[look.heading, styles.centred]}>{heading}</Text>
          <ScrollView style={styles.body} contentContainerStyle={styles.lines}>
            {body}
          </ScrollView>
          <CloseButton onPress={() => end()} />
        </View>
      </SlideModal>
    ),
    undefined,
  )

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SW(20) },
  cell: {
    alignItems: 'center',
    gap: SW(8),
    width: '48.5%',
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  count: { fontSize: ST(48), fontWeight: '700', color: color.themeColor },
  centred: { textAlign: 'center' },
  dialog: { width: SW(600), gap: SW(30), padding: SW(40), borderRadius: SW(24), backgroundColor: color.white },
  body: { flexGrow: 0, maxHeight: SH(400) },
  lines: { gap: SW(20) },
  cells: { flexDirection: 'row', alignItems: 'baseline', gap: SW(16) },
  wide: { flex: 2 },
})
