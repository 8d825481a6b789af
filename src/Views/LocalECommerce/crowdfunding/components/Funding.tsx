/*
 * Draws how a crowdfunding stands: a progress bar, a row of three figures and a row of four
 * stages. The percentage is taken as given, not worked out from the amount, and serves the bar,
 * the text beside it and 达成率 alike. The stages don't depend on the data: the first three are drawn
 * as reached and 发货 as still to come, which fits a funding that is still running.
 */
import { StyleSheet, View } from 'react-native'
import { DashLine } from '@/components/basics/DashLine'
import { Text } from '@/components/basics/Text'
import { Cut, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { color, CommonStyles, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { yuan, type Id } from '@/utils/values'
import { ProgressBar } from '../../components/ProgressBar'

export interface FundingState {
  /** Of the goal, in per cent. */
  progress?: Id
  support_num?: Id
  crowd_funding_amount?: Id
  /** Days left. */
  activity_end_time?: Id
}

/** How far a crowdfunding has come. */
export function Funding({ funding }: { funding: FundingState }) {
  const { progress, support_num, crowd_funding_amount, activity_end_time } = funding
  // Without the fallback, a missing progress would read `undefined%`; now just `%` is left. `??`
  // keeps a zero, so 0 gives `0%`, where `||` would lose it.
  const percent = `${progress ?? ''}%`
  return (
    <View style={styles.box}>
      <Line style={styles.progress}>
        <Text style={look.secondary}>进度</Text>
        <ProgressBar percent={progress} />
        <Text style={look.secondary}>{percent}</Text>
      </Line>
      <Line>
        <Figure value={support_num} picture="/LocalECommerce/myShop/supportPeople.png" caption="支持人次" />
        <Figure
          value={yuan(crowd_funding_amount, '￥')}
          picture="/LocalECommerce/myShop/money.png"
          caption="已筹金额"
        />
        <Figure value={percent} picture="/LocalECommerce/myShop/reach.png" caption="达成率" />
      </Line>
      <Line style={styles.stages}>
        <Stage label="故事" />
        <DashLine len={16} />
        <Stage label="评审" />
        <DashLine len={16} />
        <Stage label={`众筹中(${activity_end_time ?? ''}天后结束)`} />
        <DashLine len={16} backgroundColor={TO_COME} />
        <Stage label="发货" ink={TO_COME} />
      </Line>
    </View>
  )
}

/**
 * `flex: 1` gives the figures equal widths, and `Cut` keeps a long amount within its own.
 */
const Figure = ({ value, picture, caption }: { value?: Id; picture: string; caption: string }) => (
  <View style={styles.figure}>
    <Cut style={[look.heading, styles.value]}>{value}</Cut>
    <Line>
      <Icon picture={picture} width={30} />
      <Text style={look.hint}>{caption}</Text>
    </Line>
  </View>
)

/**
 * The label is positioned absolutely, so it takes no room in the row: rings and dashes keep their
 * spacing, though 众筹中(12天后结束) is much wider than a ring.
 */
const Stage = ({ label, ink = color.themeColor }: { label: string; ink?: string }) => (
  <View style={[styles.ring, { borderColor: ink }]}>
    <View style={[styles.dot, { backgroundColor: ink }]} />
    <View style={styles.label}>
      <Text style={look.secondary}>{label}</Text>
    </View>
  </View>
)

/**
 * For what isn't reached yet: the last dash and the last stage. It may stand below the components
 * that use it, as they read it only when they render.
 */
const TO_COME = '#CACACA'

/**
 * `stages` needs its bottom padding because the absolute labels add nothing to the row's height.
 * They start at 44, about 12 below a ring of 32, and would otherwise run into what follows the
 * box.
 */
const styles = StyleSheet.create({
  box: { ...CommonStyles.bottomLine, gap: SW(40), paddingHorizontal: SW(30), paddingTop: SW(36) },
  progress: { columnGap: SW(16) },
  figure: { flex: 1, alignItems: 'center', gap: SW(8) },
  value: { lineHeight: ST(44) },
  stages: { paddingHorizontal: SW(40), paddingBottom: SW(84) },
  ring: { ...CommonStyles.flexColumnCenter1, width: SW(32), height: SW(32), borderWidth: 1, borderRadius: SW(16) },
  dot: { width: SW(16), height: SW(16), borderRadius: SW(8) },
  label: { position: 'absolute', top: SW(44), width: SW(280), alignItems: 'center' },
})
