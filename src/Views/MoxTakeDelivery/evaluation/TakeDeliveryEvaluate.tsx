import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Text } from '@/components/basics/Text'
import { Chip, Chips } from '@/components/forms/Chip'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPage } from '@/components/forms/FormPage'
import { RetryLink } from '@/components/forms/RowButton'
import { StarRatingInput } from '@/components/forms/StarRatingInput'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { judged, ScoreRow, UNRATED } from './scores'

interface Label {
  id: Id
  label_name: string
}

/** Whoever `userType` names is judged by the errand's other side. */
export default function TakeDeliveryEvaluate({ order_id, userType }: { order_id: Id; userType: Id }) {
  const { scores, hasLabels, add } = judged(userType)
  const labels = useRows(() => DeliverOrderApi.getLabelList<Label[]>(), [], { when: hasLabels })
  const editing = useEditForm({
    empty: { ...UNRATED, evaluate_content: '', ticked: [] as Id[] },
    save: ({ evaluate_content, ticked, ...stars }) =>
      add({
        order_id,
        evaluate_content,
        label_ids: labels.data
          .map(({ id }) => id)
          .filter((id) => ticked.includes(id))
          .join(','),
        ...Object.fromEntries(scores.map(([name]) => [name, stars[name]])),
      }),
  })
  const { form, change, typed, choice } = editing

  return (
    <FormPage editing={editing} title="提交">
      <Text role="heading" style={[look.heading, styles.heading]}>
        评价星级
      </Text>
      {scores.map(([name, title]) => (
        <ScoreRow key={name} title={title}>
          <StarRatingInput rating={form[name]} valueChanged={(stars) => change({ [name]: stars })} />
        </ScoreRow>
      ))}
      <View style={styles.words}>
        <CountedTextArea title="输入文字内容……" maxLength={200} {...typed('evaluate_content')} />
      </View>
      <RetryLink {...labels} />
      <Chips>
        {labels.data.map(({ id, label_name }) => (
          <Chip key={id} label={label_name} {...choice('ticked', id)} />
        ))}
      </Chips>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  heading: { marginTop: SH(30), marginBottom: SH(12) },
  words: { marginTop: SH(16), marginBottom: SH(30) },
})
