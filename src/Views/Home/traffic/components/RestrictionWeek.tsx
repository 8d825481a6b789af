/*
 * Draws the days as a strip of tabs and the chosen day in a panel below. The choice isn't stored
 * as such: each render works it out from the last tap, the record that tap belonged to and today's
 * position. From the chosen day follow the numbers, the name and the date in the panel.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Ground, Icon } from '@/components/media/Picture'
import { dayText } from '@/components/pickers/dates'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '@/utils/values'

/**
 * The two restriction numbers are read only where `is_limit_number` is 1.
 */
interface RestrictionDay {
  week_day: Id
  week_day_desc: string
  is_limit_number: Id
  restriction_number_1: Id
  restriction_number_2: Id
}
export interface RestrictionInfo {
  today: string
  today_week: string
  restriction_info: RestrictionDay[]
}

/**
 * Day 1 gives index 0 and so 一, day 6 gives 六. Index 6 for a 7, or -1 for a 0, finds no character
 * and falls back to 日.
 */
const nameOf = ({ week_day }: RestrictionDay) => `星期${'一二三四五六'[int(week_day) - 1] ?? '日'}`
/**
 * Undefined stands for an unrestricted day; the tab and the panel both choose their wording by it.
 */
const numbersOf = (day: RestrictionDay) =>
  isOne(day.is_limit_number) ? `${day.restriction_number_1}和${day.restriction_number_2}` : undefined

/** Of a day of the week, by its position and today's. */
function dateAt(at: number, today: number) {
  // Without today's position there is nothing to count from, and a position past the seventh gets
  // no date either.
  if (today < 0 || at >= 7) return ''
  const date = new Date()
  // With today at 2, a tap on 4 adds two days and a tap on 0 takes two off. `setDate` carries over
  // the month's end: 30 January plus two becomes 1 February.
  date.setDate(date.getDate() + at - today)
  return dayText(date)
}

/** The days with their restricted tail numbers, and the chosen one in large. Each new record chooses today again. */
export function RestrictionWeek({ info }: { info: Partial<RestrictionInfo> }) {
  // The tap is kept with the very object it was made on. A reload brings another object, so the
  // old tap stops counting without an effect to clear it. This needs `info` to stay the same
  // object between renders.
  const [tap, setTap] = useState<{ info: object; at: number }>()
  const tapped = tap?.info === info ? tap.at : undefined
  const days = listOf(info.restriction_info)
  const today = days.findIndex(({ week_day_desc }) => week_day_desc === info.today_week)
  // `??` and not `||`, since a tap on the first tab is 0. When today isn't found, -1 is raised to
  // 0 and the first day is shown.
  const chosen = tapped ?? Math.max(0, today)
  // Has to come before `numbersOf`, which would throw on the undefined day of an empty list, and
  // after `useState`, which must run in each render.
  if (!days.length) return null
  const numbers = numbersOf(days[chosen])

  return (
    <>
      <View role="tablist" style={styles.strip}>
        {days.map((day, at) => (
          <Day key={at} day={day} isChosen={at === chosen} onPress={() => setTap({ info, at })} />
        ))}
      </View>
      <View testID="day" style={styles.panel}>
        <Ground picture="/home/trafficBackImg.png" />
        <View>
          {numbers && <Text style={styles.numbers}>{numbers}</Text>}
          <Text style={numbers ? CommonStyles.fiveTeenTextF : CommonStyles.TwentyFourTextFont}>
            {numbers ? '今日限号' : '今日不限号'}
          </Text>
        </View>
        <View style={styles.date}>
          <Text style={CommonStyles.ninTeenTextFontF}>{nameOf(days[chosen])}</Text>
          <Text style={CommonStyles.fourTeenTextTextThree}>
            {tapped === undefined ? info.today : dateAt(tapped, today)}
          </Text>
        </View>
      </View>
    </>
  )
}

const Day = ({ day, isChosen, onPress }: { day: RestrictionDay; isChosen: boolean; onPress(): void }) => (
  <Pressable role="tab" aria-selected={isChosen} style={[styles.day, isChosen && styles.chosen]} onPress={onPress}>
    <Ground picture={isChosen ? '/home/traffic_select1.png' : '/home/traffic_noSelect2.png'} />
    <Text numberOfLines={1} style={[look.cardTitle, isChosen && styles.white]}>
      {numbersOf(day) ?? '不限'}
    </Text>
    <Text numberOfLines={1} style={[CommonStyles.elevenTeenFont, isChosen && styles.white]}>
      {nameOf(day)}
    </Text>
    {isChosen && <Icon picture="/home/trafficSan.png" width={24} height={14} style={styles.pointer} />}
  </Pressable>
)

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: SW(8), marginTop: SH(20) },
  day: { flex: 90, alignItems: 'center', justifyContent: 'center', gap: SW(8), height: SW(110) },
  chosen: { flex: 104, height: SW(126) },
  white: { color: color.white },
  pointer: { position: 'absolute', bottom: -SW(12) },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: SW(240),
    marginTop: SH(30),
  },
  numbers: { fontSize: ST(80), fontWeight: '700', color: color.white },
  date: { alignItems: 'flex-end', gap: SH(12) },
})
