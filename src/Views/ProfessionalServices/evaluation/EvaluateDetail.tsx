/*
 * Shows a customer's review of an order, below a summary of that order, and lets the expert reply.
 * The review is loaded by the order's id and loaded again on return, through `useOrderChanges` and
 * after an attempt to reply. Whether the reply or the form for it appears follows from the loaded
 * `reply_content` alone, together with who is looking. So it is the reload, not the form itself,
 * that takes the form away once there is a reply.
 */
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Page } from '@/components/basics/Page'
import { GroupDiscussPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { ReviewGrade, ReviewPictures, ReviewTag, SellerReply } from '@/components/orders/ReviewItem'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { OrderSide } from '../codes'
import { levelsOf, type ServiceEvaluation } from '../components/EvaluationItem'
import { ServiceOrderSummary, type OrderedService } from '../orders/ServiceOrderSummary'
import { sideOf } from '../orders/states'

/**
 * One answer holds the review, the order's own fields and the type of the grade, so the summary
 * needs no request of its own.
 */
type OrderEvaluation = ServiceEvaluation & OrderedService & { evaluate_type?: Id }

/** What the customer has said of an order. The expert, whom `type` names as the viewer, can answer it once. */
export default function EvaluateDetail({ order_id, type }: { order_id: Id; type?: Id }) {
  const evaluation = useLoad(
    () => ProfessionalServicesApi.getEvaluateDetailInfo<OrderEvaluation>({ order_id }),
    [order_id],
    { onReturn: true },
  )
  useOrderChanges(evaluation.reload)
  const { evaluate_id, service_score, evaluate_type, evaluate_content, evaluate_pic, reply_content } = evaluation.data

  // An empty `evaluate_content` is turned into false by `!!`, so no empty text takes up a gap of
  // the page. The form needs both an absent reply and a `type` that `sideOf` reads as the
  // provider; a customer without a reply sees neither.
  return (
    <Page {...evaluation} skeleton={<GroupDiscussPlaceholder />} style={styles.page}>
      <ServiceOrderSummary content={evaluation.data} />
      <ReviewGrade label="评级：" stars={service_score} evaluate_type={evaluate_type} />
      <ReviewTag text={`类型： ${levelsOf(evaluation.data)}`} />
      {!!evaluate_content && <Text style={[look.body, styles.words]}>{evaluate_content}</Text>}
      <ReviewPictures pictures={listOf(evaluate_pic)} />
      <SellerReply text={reply_content} seller="商家" />
      {!reply_content && sideOf(type) === OrderSide.provider && (
        <ReplyForm evaluate_id={evaluate_id!} onEnd={evaluation.reload} />
      )}
    </Page>
  )
}

/** A refusal can mean that there is an answer already, so its end is always told. */
function ReplyForm({ evaluate_id, onEnd }: { evaluate_id: Id; onEnd(): void }) {
  // The rule trims just to test: a reply of mere spaces is refused, while one that passes is sent
  // as it was typed.
  const { typed, submit } = useEditForm({
    empty: { reply_content: '' },
    rules: [[({ reply_content }) => reply_content.trim(), '请输入回复内容']],
    // The form holds nothing but the text. The review's id is added here, as it isn't something to
    // be typed.
    save: (reply) => ProfessionalServicesApi.replyEvaluate({ evaluate_id, ...reply }),
    // Tells the server's own message first; the reload then brings the reply, and the page stops
    // drawing this form.
    after({ msg }) {
      toast(msg)
      onEnd()
    },
    // Reloads as well, because a reply may have been given elsewhere in the meantime. It then
    // appears in place of the form, which could not succeed any more. After another kind of
    // failure `reply_content` is still empty, and the form stays for a new attempt.
    otherwise(answer) {
      tellFailure(answer)
      onEnd()
    },
  })
  return (
    <View style={styles.form}>
      <Text role="heading" style={look.heading}>
        商家回复
      </Text>
      <CountedTextArea title="输入文字内容……" maxLength={200} {...typed('reply_content')} />
      <View style={styles.send}>
        <GuardedButton title="回复" uploadTo={submit} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(30) },
  words: { lineHeight: ST(40) },
  form: { gap: SW(20), marginTop: SW(16) },
  send: { marginTop: SH(20) },
})
