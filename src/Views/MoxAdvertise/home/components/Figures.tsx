/*
 * Draws one line of labelled counts from the state and data of a load that its parent owns, with a
 * placeholder before and nothing at all where there are no employers.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { ImgContent } from '@/components/basics/Placeholders'
import { Cut, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import type { LoadState } from '@/hooks/useLoad'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

export interface PlatformFigures {
  firm_num: Id
  job_num: Id
  resume_num: Id
  read_num: Id
}

/**
 * The order here is the order on screen. A missing count, or the number 0, leaves its label with
 * nothing behind it.
 */
const COUNTS: [string, keyof PlatformFigures][] = [
  ['企业:', 'firm_num'],
  ['职位:', 'job_num'],
  ['简历:', 'resume_num'],
  ['访问:', 'read_num'],
]

/** How much there is on this platform. One without employers doesn't tell. */
export function Figures({ state, data }: { state: LoadState; data: Partial<PlatformFigures> }) {
  // Has to come before the test of `firm_num`: while loading that may still be missing, and the
  // line would vanish instead of keeping its place.
  if (state === 'loading') return <ImgContent width={690} height={40} radius={12} left={30} />
  if (!int(data.firm_num)) return null
  return (
    <Line style={styles.line}>
      <Icon picture="/MoxAdvertise/home/xx.gif" width={40} />
      {COUNTS.map(([label, field]) => (
        <Cut key={field} style={look.hint}>
          {label}
          <Text style={styles.count}>{data[field] || ''}</Text>
        </Cut>
      ))}
    </Line>
  )
}

const styles = StyleSheet.create({
  line: { justifyContent: 'space-between', height: SW(40), marginHorizontal: SW(30) },
  count: { color: color.littleRed },
})
