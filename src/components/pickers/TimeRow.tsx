import { useAction } from '@/hooks/useAction'
import { PickRow } from '../forms/PickRow'
import { askMoment } from './ask'

/** For a press that asks for another time than this one. */
export function useMoment(time: string | undefined, onTime: (time: string) => void) {
  const act = useAction()
  return () =>
    act(async () => {
      const chosen = await askMoment(time)
      if (chosen) onTime(chosen)
    })
}

interface Props {
  title: string
  /** For which a form's `typed` will do. */
  value: string
  onChangeText(time: string): void
  /** Where there is none yet, the question begins with this time of the same form. */
  from?: string
}

/** A form's row for a day and a time to come. */
export const TimeRow = ({ title, value, onChangeText, from }: Props) => (
  <PickRow title={title} value={value} placeholder="选择时间" onPress={useMoment(value || from, onChangeText)} />
)
