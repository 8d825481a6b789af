import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles } from '@/styles'
import { TopTabList } from '../bars/tabs'
import { RemarkPlaceholder } from '../basics/Placeholders'
import { card } from '../cards/listing'
import { PagedList } from '../lists/PagedList'
import type { Evaluation } from './EvaluationItem'
import { ReviewItem } from './ReviewItem'

/** By `evaluate_type`. */
export const REVIEW_KINDS = [
  { type_id: 1, type_name: '好评' },
  { type_id: 2, type_name: '中评' },
  { type_id: 3, type_name: '差评' },
]

interface Props {
  load(asked: { page: number; limit: number; evaluate_type: number }): Promise<Answer<Evaluation[]>>
}

/** What customers say of goods or a service, the good first. */
export function ReviewList({ load }: Props) {
  const [evaluate_type, setKind] = useState(1)
  const reviews = usePagedList((page, limit) => load({ page, limit, evaluate_type }), [load, evaluate_type], {
    id: 'evaluate_id',
  })
  return (
    <View style={CommonStyles.greyContainer}>
      <TopTabList TopTabList={REVIEW_KINDS} activeIndex={evaluate_type} handleClick={setKind} />
      <PagedList
        {...reviews}
        skeleton={
          <View style={card.apart}>
            <RemarkPlaceholder />
          </View>
        }
        renderList={({ item }) => <ReviewItem groupInfo={item} style={[card.apart, styles.review]} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ review: { borderBottomWidth: 0 } })
