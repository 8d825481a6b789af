import { useAction } from '@/hooks/useAction'
import { PickRow } from '../forms/PickRow'
import { askDays } from './ask'

interface Props {
  title: string
  /** Of the calendar. */
  heading: string
  /** The first and the last, as 2024-05-07, or empty texts. */
  days: [string, string]
  onChoose(first: string, last: string): void
}

/** A span of days. */
export function DaysRow({ title, heading, days, onChoose }: Props) {
  const act = useAction()
  const ask = () =>
    act(async () => {
      const chosen = await askDays(heading, ...days)
      if (chosen) onChoose(chosen[0] ?? '', chosen.at(-1) ?? '')
    })
  return <PickRow title={title} value={days.filter(Boolean).join(' 至 ')} placeholder="选择时间" onPress={ask} />
}
