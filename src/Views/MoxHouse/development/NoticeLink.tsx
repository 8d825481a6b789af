import { StyleSheet } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { confirm } from '@/components/dialogs/confirm'
import { askLogin } from '@/hooks/askLogin'
import { useToggle, type Held } from '@/hooks/useToggle'
import { color, look } from '@/styles'
import { isOne } from '@/utils/values'
import type { NewHouseInfoRecord } from './records'

/** For each notice what subscribes to it (1) and what ends that (2). */
const NOTICES = {
  cut_price_status: {
    1: { title: '降价通知我', question: '订阅后新房如有降价我们将会给您发送通知', send: HouseApi.cutPriceToUser },
    2: { title: '取消降价通知', question: '确认要取消降价通知？', send: HouseApi.cancelCutPriceToUser },
  },
  open_notice_status: {
    1: { title: '开盘通知我', question: '订阅后新房开售时将会给您发送通知', send: HouseApi.openTimeToUser },
    2: { title: '取消开盘通知', question: '确认要取消开售通知？', send: HouseApi.cancelOpenTimeToUser },
  },
} as const

interface Props {
  development: Held<Partial<NewHouseInfoRecord>>
  notice: keyof typeof NOTICES
}

/** Lets the user be told of a lower price or of the opening, or no longer. */
export function NoticeLink({ development, notice }: Props) {
  const toggle = useToggle()
  const { id, [notice]: state } = development.data
  const next = isOne(state) ? 2 : 1
  const { title, question, send } = NOTICES[notice][next]
  const ask = () => confirm(question, { sureText: next === 1 ? '好的' : '确认', cancleText: '我再想想' })
  return (
    <SmallButton
      onPress={() =>
        toggle(development, notice, async () => (await askLogin()) && (await ask()) && send({ house_id: id }))
      }
    >
      <Text style={styles.link}>{title}</Text>
    </SmallButton>
  )
}

const styles = StyleSheet.create({
  link: { ...look.secondary, color: color.themeColor, fontWeight: '700', textDecorationLine: 'underline' },
})
