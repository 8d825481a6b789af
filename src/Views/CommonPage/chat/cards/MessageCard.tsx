import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { ChatCard } from '../message'
import { bodiesOf, type Body, type RecruitmentBody } from './bodies'
import { CardDeeds } from './CardDeeds'
import { itemCards } from './itemCards'
import { recruitmentCards, type RecruitmentProps } from './recruitmentCards'

interface Props extends Pick<RecruitmentProps, 'isOwn' | 'isRead' | 'msg_id'> {
  card: ChatCard
  /** The kind of the chat in which it was sent. */
  sentFrom?: string
}

/** What a message shows in place of a text. */
export function MessageCard({ card, sentFrom, ...message }: Props) {
  const deeds = use(CardDeeds)
  return (
    <View style={styles.bodies}>
      {bodiesOf(card, sentFrom).map((body) => (
        <View key={body} style={[styles.body, isRecruitment(body) && styles.narrow]}>
          {isRecruitment(body)
            ? recruitmentCards[body]({ card, ...message, ...deeds })
            : itemCards[body](card as never)}
        </View>
      ))}
    </View>
  )
}

const isRecruitment = (body: Body): body is RecruitmentBody => body in recruitmentCards

const styles = StyleSheet.create({
  bodies: { flexShrink: 1, gap: SW(10) },
  body: { width: SW(600), maxWidth: '100%', borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  narrow: { width: SW(530) },
})
