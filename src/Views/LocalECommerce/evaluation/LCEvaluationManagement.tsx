/*
 * Lists evaluations under a row of tabs, with an input for replies below. The kind of shop found
 * from `comeType` supplies both the request for the list and the one for a reply, so nothing else
 * here depends on which kind it is. The chosen tab lives in the filter, which goes out with the
 * page requests and also marks the active tab.
 */
import { StyleSheet, View } from 'react-native'
import { TopTabList } from '@/components/bars/tabs'
import { Paragraph } from '@/components/basics/Placeholders'
import { CommentInput } from '@/components/comments/CommentInput'
import { PagedList } from '@/components/lists/PagedList'
import { EvaluationItem, type Evaluation } from '@/components/orders/EvaluationItem'
import { REVIEW_KINDS } from '@/components/orders/ReviewList'
import { useEvaluationReply } from '@/components/orders/useEvaluationReply'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'

/** What buyers say of all that a shop sells, or of the goods or the home service with this `id`. */
export default function LCEvaluationManagement({ comeType, id }: { comeType?: Id; id?: Id }) {
  const kind = shopKindOf(comeType)
  // The same `evaluate_type` is the tab's index and the value sent to the server, so the two
  // numberings must stay alike. It starts at 1.
  const [filter, change] = useFilter({ evaluate_type: 1 })
  const evaluations = usePagedList(
    (page, limit) => kind.evaluations<Evaluation>(id, { page, limit, ...filter.fields }),
    [kind, id, filter],
    { id: 'evaluate_id' },
  )
  // One hook joins two distant parts: `begin` goes to the items of the list and `input` to the
  // field below it, so both must come from the same call.
  const reply = useEvaluationReply(evaluations, kind.reply)
  const tabs = (
    <View style={styles.tabs}>
      <TopTabList
        TopTabList={REVIEW_KINDS}
        activeIndex={filter.fields.evaluate_type}
        handleClick={(evaluate_type) => change({ evaluate_type })}
      />
    </View>
  )
  return (
    <View style={CommonStyles.greyContainer}>
      <PagedList
        {...evaluations}
        bar={tabs}
        skeleton={
          <View style={styles.placeholder}>
            <Paragraph widths={[40, 60, 90]} />
          </View>
        }
        contentContainerStyle={styles.list}
        renderList={({ item }) => <EvaluationItem content={item} hideBtn={1} handleReply={reply.begin} />}
      />
      <CommentInput {...reply.input} placeholderText="请输入内容..." />
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: SW(100), backgroundColor: color.white },
  list: { paddingBottom: SH(20) },
  placeholder: {
    marginTop: SW(20),
    marginHorizontal: SW(30),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
})
