/*
 * Lets a customer judge an order: stars, words and pictures for a service, stars alone for a need.
 * `order_type` chooses the request that loads, the request that saves and the fields that are
 * drawn, and these have to agree. The button appears only once the loading is done, because saving
 * a service sends back ids that came with it.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { Page } from '@/components/basics/Page'
import { ImageContentLeft } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { leaveOrder } from '@/components/orders/orderChanges'
import { StarsLine, UNTOUCHED, VerdictFields } from '@/components/orders/VerdictFields'
import { GoodsSpec } from '@/components/purchase/purchase'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ServiceOrderGoodsRow, type OrderedService } from '../components/ServiceOrderGoodsRow'
import { OrderKind } from './HomeServiceOrder'

interface Judged extends OrderedService {
  service_id?: Id
  /** A `GoodsSpec`. */
  goods_spec?: Id
  /**
   * Sent back only when `goods_spec` is `several`.
   */
  goods_spec_id?: Id
}

interface Params {
  order_id: Id
  /** An `OrderKind`. */
  order_type?: Id
}

/** What a customer says of a service. Of a need the server takes nothing but stars. */
export default function ReachHomeEvaluateGood({ order_id, order_type }: Params) {
  // A missing or unknown type counts as a service here, whereas `isNeed` in HomeServiceOrder.ts
  // counts it as a need. Callers with a need must pass its type.
  const isNeed = int(order_type) === OrderKind.need
  const judged = useLoad(
    () =>
      isNeed
        ? FamilyOrderApi.getEvaluateNeedInfo<Judged>({ order_id })
        : FamilyOrderApi.getEvaluateGoodsInfo<Judged>({ order_id }),
    [order_id, isNeed],
  )
  // Missing until the answer has come, and then read by `save`.
  const { service_id, goods_spec, goods_spec_id } = judged.data
  const { form, change, submit } = useEditForm({
    empty: UNTOUCHED,
    // The form has one row of stars, so a service's score goes out under both names: 4 stars give
    // `goods_score` 4 and `evaluate_score` 4. `join()` puts commas between the pictures, and no
    // pictures give an empty string. Spreading `false` adds nothing, so without several
    // specifications the request has no `goods_spec_id` key.
    save: ({ goods_score, evaluate_content, evaluate_pic }) =>
      isNeed
        ? FamilyOrderApi.addNeedEvaluate({ order_id, evaluate_score: goods_score })
        : FamilyOrderApi.addEvaluateGoods({
            order_id,
            service_id,
            evaluate_content,
            goods_score,
            evaluate_score: goods_score,
            evaluate_pic: evaluate_pic.join(),
            ...(int(goods_spec) === GoodsSpec.several && { goods_spec_id }),
          }),
    after: leaveOrder(order_id),
  })

  return (
    <View style={CommonStyles.container}>
      <Page {...judged.page} skeleton={<ImageContentLeft />} style={styles.page}>
        <ServiceOrderGoodsRow serviceInfo={judged.data} />
        {isNeed ? (
          <StarsLine title="服务评价" stars={form.goods_score} onChange={(goods_score) => change({ goods_score })} />
        ) : (
          <VerdictFields title="服务评价" verdict={form} edit={change} />
        )}
      </Page>
      {judged.state === 'ready' && (
        <View style={CommonStyles.btnStyle}>
          <GuardedButton title="确认" uploadTo={submit} />
        </View>
      )}
    </View>
  )
}

/**
 * `paddingTop` wins over `padding` on its side: SW(10) above, SW(30) on the others.
 */
const styles = StyleSheet.create({ page: { gap: SW(16), padding: SW(30), paddingTop: SW(10) } })
