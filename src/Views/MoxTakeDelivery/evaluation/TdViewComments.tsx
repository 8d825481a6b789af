import { StyleSheet, View } from 'react-native'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { RatingStars } from '@/components/basics/RatingStars'
import { Text } from '@/components/basics/Text'
import { card, DetailLabels, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { useLoad } from '@/hooks/useLoad'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { judged, ScoreRow } from './scores'

/** What the user has said of the errand's other side, which `userType` names. */
export default function TdViewComments({ order_id, userType }: { order_id: Id; userType: Id }) {
  const evaluation = useLoad(() => judged(userType).info({ order_id }), [order_id, userType])
  const { evaluate_content, label_name, ...stars } = evaluation.data

  return (
    <Page {...evaluation} skeleton={<FormPlaceholder />} style={styles.page}>
      <Line style={styles.done}>
        <Icon picture="/MoxTakeDelivery/finishEva.png" width={100} />
        <Text style={look.title}>评价完成</Text>
      </Line>
      <Text style={[look.secondary, styles.long]}>感谢您的反馈，我们会继续给您更好的服务体验！</Text>
      <View style={[card.frame, styles.card]}>
        <Text role="heading" style={look.heading}>
          我的评价
        </Text>
        {judged(userType).scores.map(([name, title = '评价星级：']) => (
          <ScoreRow key={name} title={title}>
            <RatingStars num={stars[name]} />
          </ScoreRow>
        ))}
        {!!evaluate_content && <Text style={[look.body, styles.long]}>{evaluate_content}</Text>}
      </View>
      <DetailLabels texts={label_name} />
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { gap: SW(24), padding: SW(30) },
  done: { columnGap: SW(24) },
  long: { lineHeight: ST(40) },
  card: { gap: SW(12), padding: SW(24) },
})
