/*
 * Loads one of the user's own posts and derives the rest of the page from it: `standingOf` turns
 * the record into a standing, which names the state in the head and picks the button from
 * `BUTTONS`. The button's `run` talks to the server, and `useOrderChanges` is given the page's
 * reload, so that the post is fetched again after a change.
 */
import { View } from 'react-native'
import { CarpoolApi } from '@/api/CarpoolApi'
import { joined } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import type { OrderButton } from '@/components/orders/OrderButtons'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { BlocksPage } from '@/components/orders/OrderPage'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { CarpoolStatus, Shelf } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { standingOf, type Standing } from '../codes'
import { PostContent, PostRoute, type PostRecord } from '../components/PostContent'
import { PostHead } from '../components/PostHead'
import { askTerms, payRide } from '../publish/payRide'

interface Params {
  id: Id
  /** Of the order for its fee. */
  order_id: Id
  /** A `CarpoolKind`. */
  type: Id
}

interface OwnPost extends PostRecord, Standing {
  /** Why the review has refused it. */
  examine_reason?: string
}

/** A post as its author sees it: where it stands, and the one thing that can be done about that. */
export default function CarpoolOrderDetail({ id, order_id, type }: Params) {
  const { data, ...loading } = useLoad(() => CarpoolApi.myPublishInfo<OwnPost>({ id }), [id], {
    onReturn: true,
    showsRefusal: true,
  })
  useOrderChanges(loading.reload)
  // Before that, `post` holds little more than the route's parameters and no status, so the title
  // and the bar wait.
  const isReady = loading.state === 'ready'
  // The route's `id` and `order_id` win over those loaded, and the loaded type counts only where
  // the route's comes to 0.
  const post = { ...data, id, order_id, type: int(type) || int(data.type) }
  // A post just paid may still be unpaid to the server; it then counts as in review, and the
  // button is 取消订单 instead of 去支付.
  const standing = standingOf(post)
  // A standing without an entry, such as `off`, leaves the bar without buttons.
  const button = standing && BUTTONS[standing.status]

  return (
    <View style={CommonStyles.container}>
      <PostHead navTitle={t('detail')} role="status">
        {isReady && joined(' -', post.title, standing?.name)}
      </PostHead>
      <BlocksPage {...loading}>
        <PostContent post={post} />
        <PostRoute title="途径地" post={post} />
      </BlocksPage>
      {isReady && <OrderActionBar order={post} order_id={id} buttons={button ? [button] : []} />}
    </View>
  )
}

type Own = Params & Partial<OwnPost>

/** By `CarpoolStatus`. They act at once, and nothing puts a post back up. */
const BUTTONS: Partial<Record<number, OrderButton<Own>>> = {
  [CarpoolStatus.listed]: {
    caption: '下架',
    run: ({ order: { id } }) => CarpoolApi.delUserPublish({ id, status: Shelf.off }),
    reports: 'gone',
  },
  [CarpoolStatus.unpaid]: {
    caption: '去支付',
    active: true,
    // Asks for the terms at the press, so the price is the current one for this type. A refused
    // answer is returned to the caller and nothing is paid.
    async run({ order: { id, type }, payOrder }) {
      const terms = await askTerms(type)
      if (terms.code !== 200) return terms
      await payRide(payOrder, id, terms.data?.price)
    },
    reports: 'changed',
  },
  [CarpoolStatus.cancelled]: {
    caption: '删除订单',
    run: ({ order: { id } }) => CarpoolApi.delUserPublish({ id, status: Shelf.deleted }),
    reports: 'gone',
  },
  [CarpoolStatus.review]: {
    caption: '取消订单',
    // Cancelling goes by the order of the fee, the calls to `delUserPublish` by the post's own
    // `id`.
    run: ({ order: { order_id } }) => CarpoolApi.cancelOrder({ order_id }),
    reports: 'changed',
  },
  [CarpoolStatus.refused]: {
    caption: '查看原因',
    // Has no `reports`, as reading the reason changes nothing.
    async run({ order }) {
      await confirm(order.examine_reason, { name: '取消原因', hideCancelBtn: true, ignoresBack: true })
    },
  },
}
