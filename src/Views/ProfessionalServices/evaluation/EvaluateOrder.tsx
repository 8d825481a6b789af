/*
 * Loads the order to be judged and gathers a score, a text and pictures, which go to the server in
 * one `addEvaluate` call. The order feeds the summary at the top and the state of the page, the
 * form feeds the inputs, and `FormPage` gets both as a single `editing` object. What follows a
 * save is left to `leaveOrder`.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Text } from '@/components/basics/Text'
import { Line } from '@/components/cards/listing'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPage } from '@/components/forms/FormPage'
import { StarRatingInput } from '@/components/forms/StarRatingInput'
import { leaveOrder } from '@/components/orders/orderChanges'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ServiceOrderSummary, type OrderedService } from '../orders/ServiceOrderSummary'

/** What the customer thinks of a service that is done. */
export default function EvaluateOrder({ order_id }: { order_id: Id }) {
  const order = useLoad(() => ProfessionalServicesApi.getOrderInfo<OrderedService>({ order_id }), [order_id])
  // These keys are the names that `change`, `typed` and `pictures` are given below. A key renamed
  // here must be renamed there too.
  const editing = useEditForm({
    empty: { service_score: 0, evaluate_content: '', pictures: [] as string[] },
    // Pictures are split off because the server takes them as one text: ['a.png', 'b.png'] goes
    // out as 'a.png,b.png', and no pictures as ''. The score and the text are sent under their own
    // names.
    save: ({ pictures, ...evaluation }) =>
      ProfessionalServicesApi.addEvaluate({ order_id, ...evaluation, evaluate_pic: pictures.join(',') }),
    after: leaveOrder(order_id),
  })

  // `order.page` is spread last, so it wins wherever both objects have the same key.
  return (
    <FormPage editing={{ ...editing, ...order.page }} title="确定">
      <ServiceOrderSummary content={order.data} />
      <Line style={styles.score}>
        <Text role="heading" style={look.heading}>
          商品评价
        </Text>
        <StarRatingInput
          rating={editing.form.service_score}
          valueChanged={(service_score) => editing.change({ service_score })}
        />
      </Line>
      <CountedTextArea title="输入文字内容……" maxLength={200} {...editing.typed('evaluate_content')} />
      <View style={styles.pictures}>
        <Text role="heading" style={look.heading}>
          添加图片
        </Text>
        <MultiImageUploader numShow maxLength={6} {...editing.pictures('pictures')} />
      </View>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  score: { columnGap: SW(24), marginVertical: SW(16) },
  pictures: { gap: SW(16), marginTop: SW(30) },
})
