import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { RadioMark } from '@/components/forms/Radio'
import { present } from '@/hooks/present'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

const DAYS = ['星期一', '星期二', '星期三', '星期四', '星期五', '星期六', '星期日']

/** Which of them are among these numbers, Monday being 1. */
const ticksOf = (ids: Id) =>
  DAYS.map((_, at) =>
    String(ids)
      .split(',')
      .includes(`${at + 1}`),
  )

export const dayNames = (ids: Id) => DAYS.filter((_, at) => ticksOf(ids)[at]).join()

/** Within a deed: asks on which days somebody works. Ends with their numbers, joined by commas. */
export const askWorkDays = (ids: Id) =>
  present<string | undefined>((answer) => <WorkWeekPicker ids={ids} onEnd={answer} />, undefined)

function WorkWeekPicker({ ids, onEnd }: { ids: Id; onEnd(ids?: string): void }) {
  const [ticked, setTicked] = useState(() => ticksOf(ids))
  return (
    <FormDialog
      {...CANCEL_OR_CONFIRM}
      name="工作时间"
      clickCancel={() => onEnd()}
      clickSure={() => onEnd(ticked.flatMap((isTicked, at) => (isTicked ? at + 1 : [])).join())}
    >
      <View style={styles.days}>
        {DAYS.map((name, day) => (
          <Pressable
            key={name}
            role="checkbox"
            aria-checked={ticked[day]}
            style={[styles.day, day < DAYS.length - 1 && CommonStyles.borderLine_1px]}
            onPress={() => setTicked(ticked.map((isTicked, at) => (at === day ? !isTicked : isTicked)))}
          >
            <Text style={look.body}>{name}</Text>
            <RadioMark isChosen={ticked[day]} />
          </Pressable>
        ))}
      </View>
    </FormDialog>
  )
}

const styles = StyleSheet.create({
  days: { marginBottom: SH(16) },
  day: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: SH(76) },
})
