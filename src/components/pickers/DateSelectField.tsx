import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { Text } from '../basics/Text'
import { RowButton } from '../forms/RowButton'
import { Icon } from '../media/Picture'
import { DayOverlay } from './DatePicker'
import { comingDays, nextTime, now } from './dates'

interface Props {
  currentDate?: string
  /** The day on which it opens before one is chosen. */
  first?: string
  /** The owner shows the date elsewhere: the field is only a link. */
  hideVal?: boolean
  /** "pre": no years to come. "next": from today on, and in the evening it opens on tomorrow. */
  timeType?: 'pre' | 'next'
  pickerTitleText?: string
  /** Asks at once. */
  initInStart?: boolean
  /** The day as 2024-05-07. */
  pickTime?(day: string): void
}

/** A form's date, which a press asks for, beginning with the one that is there. */
export function DateSelectField(props: Props) {
  const { currentDate, first, hideVal, timeType, pickerTitleText, initInStart, pickTime } = props
  const [isOpen, setIsOpen] = useState(!!initInStart)
  const [year] = now()
  const start = currentDate || first
  return (
    <>
      <RowButton hitSlop={SH(12)} style={styles.field} onPress={() => setIsOpen(true)}>
        {hideVal ? (
          <Text style={look.link}>选择时间</Text>
        ) : (
          <>
            <Text numberOfLines={1} style={[currentDate ? look.body : CommonStyles.fourTeenTextText, styles.value]}>
              {currentDate || '请选择'}
            </Text>
            <Icon picture="/moxBenefits/enterprise/next.png" width={16} height={26} />
          </>
        )}
      </RowButton>
      {isOpen && (
        <DayOverlay
          {...(timeType === 'next'
            ? { ...comingDays(), start: nextTime() }
            : { from: [1970, 1, 1], to: [timeType === 'pre' ? year : year + 20, 12, 31] })}
          {...(start && { start: start.split('-').map(int) })}
          title={pickerTitleText || '时间选择'}
          onPick={(day) => {
            setIsOpen(false)
            pickTime?.(day)
          }}
          onCancel={() => setIsOpen(false)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minHeight: SH(60) },
  value: { width: SW(270), flexShrink: 1 },
})
