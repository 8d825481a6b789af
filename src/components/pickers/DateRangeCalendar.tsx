/*
 * Shows one month as a grid and turns presses into a span of days. `mark` keeps both ends of the
 * span set and in order after each press, the cells compare their own day with these ends, and the
 * button expands them into the full list for the owner. Days are compared as texts, which works
 * because the year comes first and months and days have two digits. The month on show is separate
 * from the span, so a span can reach across months.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW, twoDigits } from '@/utils/ScreenUtils'
import { BottomSheet } from '../dialogs/BottomSheet'
import { GuardedButton } from '../buttons/GuardedButton'
import { Text } from '../basics/Text'
import { daysBetween, dayText } from './dates'
import { TurnBar } from './TurnBar'

interface Props {
  modalVisible: boolean
  title: string
  /** The first and the last day to begin with, as 2024-05-07. */
  begin?: string
  end?: string
  /** Every day from the first to the last, as 2024-05-07; none when none is marked. */
  setTimeSection(days: string[]): void
  /** A press beside the calendar, or the back key. */
  closeCalendar(): void
}

/** Asks for a span of days. Its owner closes it; opened again, it still shows what was marked. */
export function DateRangeCalendar({ modalVisible, title, begin, end, setTimeSection, closeCalendar }: Props) {
  // Without both ends it begins unmarked. Sorting allows them in either order: 2024-05-09 and
  // 2024-05-07 make 2024-05-07 the first.
  const [[first, last], setSpan] = useState(begin && end ? [begin, end].sort() : [])
  // True between the two presses of a span, while both ends are still the same day.
  const [isHalf, setIsHalf] = useState(false)
  // Opens on the month of the first marked day, else on the present one. `Date` counts months from
  // 0, so 2024-05-07 gives `new Date(2024, 4)`, the 1st of May.
  const [month, setMonth] = useState(() => {
    const [year, number] = (first ?? dayText(new Date())).split('-').map(Number)
    return new Date(year, number - 1)
  })
  // This must stay below the hooks, which have to run in the same order whether the calendar shows
  // or not.
  if (!modalVisible) return null

  // A press on 2024-05-07 marks that day alone, a second on 2024-05-03 makes the span 3 to 7, and
  // a third begins a new one.
  const mark = (day: string) => {
    setSpan(isHalf ? [first, day].sort() : [day, day])
    setIsHalf(!isHalf)
  }
  // The grid begins on the Sunday on or before the 1st, as `Date` rolls days below 1 into the
  // month before. May 1, 2024 is a Wednesday, so the first cell is day 1 - 3 = -2, which is April
  // 28.
  const year = month.getFullYear()
  // Six weeks show every month, in a calendar that keeps its height.
  const days = Array.from({ length: 42 }, (_, i) => new Date(year, month.getMonth(), 1 - month.getDay() + i))

  return (
    <BottomSheet style={styles.panel} onBack={closeCalendar} onOutside={closeCalendar}>
      <Text role="heading" style={[look.heading, styles.title]}>
        {title}
      </Text>
      <TurnBar
        text={`${year}年 ${twoDigits(month.getMonth() + 1)}月`}
        unit="月"
        onTurn={(by) => setMonth(new Date(year, month.getMonth() + by))}
      />
      <ScrollView style={styles.month} contentContainerStyle={styles.days}>
        {[...'日一二三四五六'].map((weekday) => (
          <Text key={weekday} style={[look.hint, styles.weekday]}>
            {weekday}
          </Text>
        ))}
        {days.map((date) => {
          const day = dayText(date)
          // With nothing marked both ends are undefined, and a comparison with undefined is false,
          // so no day is marked.
          const isMarked = first <= day && day <= last
          // The band is rounded at the ends of the span and wherever a week's row cuts it, on
          // Sundays and Saturdays.
          return (
            <Pressable
              key={day}
              role="button"
              aria-label={`${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`}
              aria-selected={isMarked}
              style={styles.day}
              onPress={() => mark(day)}
            >
              <View
                style={[
                  styles.band,
                  isMarked && styles.marked,
                  isMarked && (day === first || date.getDay() === 0) && styles.first,
                  isMarked && (day === last || date.getDay() === 6) && styles.last,
                ]}
              >
                <Text
                  style={[
                    look.body,
                    date.getMonth() !== month.getMonth() && styles.other,
                    isMarked && styles.markedText,
                  ]}
                >
                  {date.getDate()}
                </Text>
              </View>
            </Pressable>
          )
        })}
      </ScrollView>
      <GuardedButton title={t('sure')} uploadTo={() => setTimeSection(first ? daysBetween(first, last) : [])} />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingVertical: SH(50), paddingHorizontal: SW(74) },
  title: { textAlign: 'center' },
  month: { width: '100%', marginBottom: SH(60) },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: `${100 / 7}%`, marginBottom: SH(8), textAlign: 'center' },
  day: { width: `${100 / 7}%`, height: SH(72), justifyContent: 'center' },
  // A little wider than its day, so that no gap shows between two.
  band: { alignItems: 'center', justifyContent: 'center', height: SW(60), marginHorizontal: -0.5 },
  marked: { backgroundColor: color.themeColor },
  first: { borderTopLeftRadius: SW(30), borderBottomLeftRadius: SW(30) },
  last: { borderTopRightRadius: SW(30), borderBottomRightRadius: SW(30) },
  other: { color: color.btnBorderColor },
  markedText: { fontWeight: '700', color: color.white },
})
