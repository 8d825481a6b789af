/*
 * Shows the time left until a deadline in two forms: separate boxes with the days in front, or one
 * narrow strip. Both hand the deadline and the action for its end to `useCountdown` and split the
 * seconds they get back with `clockOf`. The strip's styles are exported so that a label can be
 * joined to its left side.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCountdown } from '@/hooks/useCountdown'
import { color, CommonStyles } from '@/styles'
import { lineOf, ST, SW, twoDigits } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  /** In milliseconds; of a server's record it is `deadlineOf(record, 'surplus_time')`. */
  deadline: number
  backColor?: string
  endTimeAction?(): void
}

/**
 * In seconds, the unit that `clockOf` works in, whereas `deadline` is in milliseconds.
 */
const DAY = 86400

/** Hours, minutes and seconds. */
const clockOf = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => twoDigits(Math.floor(part)))

/** The days, if there are any, and the rest in three boxes. */
export function CountdownTimer({ deadline, backColor = color.orange, endTimeAction }: Props) {
  // With 93784 seconds left, the division by `DAY` gives 1 day and the remainder 7384 gives 2
  // hours, 3 minutes and 4 seconds. At exactly 86400 the day is shown and the boxes start again
  // from zero.
  const seconds = useCountdown(deadline, endTimeAction)
  const ink = [styles.between, { color: backColor }]
  return (
    <View role="timer" style={CommonStyles.flexCenter1}>
      {seconds >= DAY && <Text style={ink}>{Math.floor(seconds / DAY)}天 </Text>}
      {clockOf(seconds % DAY).map((digits, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={[ink, styles.colon]}>:</Text>}
          <Text style={[CommonStyles.TextTenFontI, styles.box, { backgroundColor: backColor }]}>{digits}</Text>
        </Fragment>
      ))}
    </View>
  )
}

/** One strip whose hours run past 24. It is open on the left, where it joins a label. */
export function GoodsCountdown({ deadline, backColor = color.orange, endTimeAction }: Props) {
  // No remainder by `DAY` is taken here, so 93784 seconds show as 26 hours, 3 minutes and 4
  // seconds.
  const [hours, minutes, seconds] = clockOf(useCountdown(deadline, endTimeAction))
  // `backColor` reaches only the colons; the digits and the border keep `STRIP`. The nested text
  // takes its size and weight from the text around it.
  const colon = <Text style={{ color: backColor }}>:</Text>
  return (
    <View role="timer" style={[stripStyles.strip, styles.clock]}>
      <Text numberOfLines={1} style={stripStyles.text}>
        {hours}
        {colon}
        {minutes}
        {colon}
        {seconds}
      </Text>
    </View>
  )
}

/**
 * Shared by the borders of both halves and by the digits. Each half omits the border where they
 * meet, so their heights must stay equal for them to look like one piece.
 */
const STRIP = '#F35E2B'

/** A label and the strip that joins it. */
export const stripStyles = StyleSheet.create({
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    height: SW(30),
    overflow: 'hidden',
    borderWidth: SW(1),
    borderRightWidth: 0,
    borderColor: STRIP,
    borderTopLeftRadius: SW(8),
    borderBottomLeftRadius: SW(8),
  },
  strip: {
    justifyContent: 'center',
    height: SW(30),
    borderWidth: SW(1),
    borderLeftWidth: 0,
    borderColor: STRIP,
    borderTopRightRadius: SW(8),
    borderBottomRightRadius: SW(8),
  },
  text: { fontSize: ST(18), lineHeight: lineOf(SW(26)), fontWeight: '700', color: STRIP },
})

/**
 * The line height of `box` equals its height, which centres the digits vertically; change the two
 * together.
 */
const styles = StyleSheet.create({
  box: {
    width: SW(33),
    height: SW(30),
    lineHeight: lineOf(SW(30)),
    borderRadius: SW(4),
    overflow: 'hidden',
    textAlign: 'center',
    fontWeight: '700',
  },
  between: { fontSize: ST(20), lineHeight: lineOf(SW(30)), fontWeight: '700' },
  colon: { width: SW(20), textAlign: 'center' },
  clock: { width: SW(120), alignItems: 'center' },
})
