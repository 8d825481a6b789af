/*
 * Shows owners one of their posts, with its standing in the head and at most one button at the
 * bottom. `standingOf` derives title, reason and action from the loaded record, and the action
 * picks its entry from `BUTTONS`. `reload` is handed to `useOrderChanges` and `useFirstPosition`,
 * so that a change or a first position can renew the record and, with it, the standing and the
 * button.
 */
import { StyleSheet, View } from 'react-native'
import { SecondHandApi } from '@/api/SecondHandApi'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import type { OrderButton } from '@/components/orders/OrderButtons'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderHead } from '@/components/orders/OrderPage'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { AppealKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { standingOf, type PostAction, type Standing } from '../codes'
import { isNowhere, PostContent, type PostRecord } from '../components/PostContent'
import { payPost } from './payPost'

/**
 * The content of a post together with what `standingOf` needs to judge it.
 */
interface OwnPost extends PostRecord, Standing {
  goods_id: Id
  /** 1 when a report was the reason. */
  off_goods_type?: Id
  /** The fee. */
  order_amount?: Id
}

/**
 * Sent as `type`. The page for readers makes the same call without it.
 */
const AS_OWNER = 2
/**
 * Serves twice: compared with the loaded `status` to offer an appeal, and sent as the new `status`
 * when the owner takes the post down.
 */
const OFF_SHELF = 2

/** A post as its owner sees it: where it stands, and the one thing that can be done about that. */
export default function SmPostingDetails({ id }: { id: Id }) {
  // `data` is split off because the rest goes to `Page` as props. `positionNow()` is called inside
  // the callback, so a reload sends the position of that moment and not the one from the first
  // load.
  const { data, ...loading } = useLoad(
    () => SecondHandApi.handGoodsDetailInfo<OwnPost>({ goods_id: id, ...positionNow(), type: AS_OWNER }),
    [id],
    { onReturn: true, showsRefusal: true },
  )
  useOrderChanges(loading.reload)
  useFirstPosition(loading.reload)
  // The id from the route stands last, so it is there before the data is, and it wins over a
  // `goods_id` in the answer.
  const post = { ...data, goods_id: id }
  // `standingOf` runs on each render, also on a record that has hardly any fields yet. Its title
  // and button are held back until this is true.
  const isReady = loading.state === 'ready'
  const { title, reason, action } = standingOf(post)
  // Both have to hold. A post with `status` 2 and `off_goods_type` 0 is off the shelf too but gets
  // no link to an appeal.
  const canAppeal = int(post.status) === OFF_SHELF && isOne(post.off_goods_type)
  const appeal = () => NavigationService.navigate('Appeal', { type: AppealKind.secondHand, id })

  return (
    <View style={CommonStyles.container}>
      <OrderHead title={t('postingDetails')}>
        {isReady && (
          <View style={styles.standing}>
            <Text role="status" style={[look.heading, styles.white, styles.title]}>
              {title}
              {!!reason && <Text style={[look.secondary, styles.white]}>{reason}</Text>}
            </Text>
            {canAppeal && (
              <Pressable role="link" hitSlop={SH(20)} onPress={appeal}>
                <Text style={[look.body, styles.white, styles.link]}>被举报已下架，点此申诉</Text>
              </Pressable>
            )}
          </View>
        )}
      </OrderHead>
      <Page {...loading} skeleton={<NewsInfoPlaceholder />} style={styles.page}>
        {/* Its owner sees the place, also standing there or where the distance isn't known. */}
        <PostContent post={{ ...post, distance: isNowhere(post) ? '' : post.distance }} />
      </Page>
      {isReady && <OrderActionBar order={post} order_id={id} buttons={action ? [BUTTONS[action]] : []} />}
    </View>
  )
}

/** They act at once, and nothing puts a post back up. */
const BUTTONS: Record<PostAction, OrderButton<OwnPost>> = {
  pay: {
    caption: '立即支付',
    active: true,
    // `order` is the loaded post, so the amount is the `order_amount` the server gave. `payPost`
    // tells the user itself how the payment ended.
    run: ({ order, order_id, payOrder }) => payPost(payOrder, order_id, order.order_amount),
    reports: 'changed',
  },
  withdraw: {
    caption: '取消订单',
    // The id of the post goes out as `goods_id` here, but as `id` when it is taken down.
    run: ({ order_id }) => SecondHandApi.cancelPublishPay({ goods_id: order_id }),
    reports: 'changed',
  },
  takeDown: {
    caption: '下架',
    run: ({ order_id }) => SecondHandApi.delMyPublish({ id: order_id, status: OFF_SHELF }),
    reports: 'changed',
  },
}

const styles = StyleSheet.create({
  standing: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: SW(20),
    rowGap: SH(10),
    paddingHorizontal: SW(30),
  },
  white: { color: color.white },
  title: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  page: { paddingVertical: SH(30) },
})
