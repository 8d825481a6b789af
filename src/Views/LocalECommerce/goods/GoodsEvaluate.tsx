import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '../../../api/GoodsApi'
import { TopTabList } from '../../../components/bars/tabs'
import { GroupDiscussPlaceholder } from '../../../components/basics/Placeholders'
import { card } from '../../../components/cards/listing'
import { PagedList } from '../../../components/lists/PagedList'
import type { Evaluation } from '../../../components/orders/EvaluationItem'
import { ReviewItem } from '../../../components/orders/ReviewItem'
import { usePagedList } from '../../../hooks/usePagedList'
import { CommonStyles } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

const KINDS = [
  { type_id: 1, type_name: '好评' },
  { type_id: 2, type_name: '中评' },
  { type_id: 3, type_name: '差评' },
]

export default function GoodsEvaluate({ goods_id }: { goods_id: Id }) {
  const [evaluate_type, setKind] = useState(1)
  const evaluations = usePagedList(
    (page, limit) => GoodsApi.goodsEvaluateList<Evaluation[]>({ page, limit, goods_id, evaluate_type }),
    [goods_id, evaluate_type],
    { id: 'evaluate_id' },
  )

  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={KINDS} activeIndex={evaluate_type} handleClick={setKind} />
      <PagedList
        {...evaluations}
        skeleton={<GroupDiscussPlaceholder />}
        renderList={({ item }) => (
          <View style={[card.frame, styles.card]}>
            <ReviewItem groupInfo={item} />
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: SW(30), marginTop: SW(20), paddingHorizontal: SW(24) },
})
