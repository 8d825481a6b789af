import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Text } from '@/components/basics/Text'
import { Line } from '@/components/cards/listing'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ErrandUser } from '../codes'

export const UNRATED = { service_score: 0, integrity_score: 0, speed_score: 0, user_score: 0 }

interface Evaluation extends Partial<Record<keyof typeof UNRATED, Id>> {
  evaluate_content?: string
  label_name?: string[]
}

interface Judged {
  /** With their names, where there are several. */
  scores: [keyof typeof UNRATED, string?][]
  hasLabels: boolean
  add(evaluation: object): Promise<Answer>
  /** The server calls it after who has judged. */
  info(order: { order_id: Id }): Promise<Answer<Evaluation>>
}

const courier: Judged = {
  scores: [
    ['service_score', '捎货员服务：'],
    ['integrity_score', '物品完整度：'],
    ['speed_score', '捎 货 速 度：'],
  ],
  hasLabels: true,
  add: DeliverOrderApi.addCargoManEvaluate,
  info: DeliverOrderApi.getUserEvaluateInfo,
}
const publisher: Judged = {
  scores: [['user_score']],
  hasLabels: false,
  add: DeliverOrderApi.addUserEvaluate,
  info: DeliverOrderApi.getCargoManEvaluateInfo,
}

/** How the other side of an errand judges the one that `userType` names. */
export const judged = (userType: Id) => (int(userType) === ErrandUser.courier ? courier : publisher)

export const ScoreRow = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Line style={[styles.row, !title && styles.bare]}>
    {title && <Text style={[look.body, styles.title]}>{title}</Text>}
    {children}
  </Line>
)

const styles = StyleSheet.create({
  row: { minHeight: SH(48) },
  /** What can be pressed around a star goes out into the margin. */
  bare: { marginLeft: SW(-12) },
  title: { minWidth: SW(190) },
})
