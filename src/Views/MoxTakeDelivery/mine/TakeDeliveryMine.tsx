/*
 * Puts together the signed-in user's page: profile head, shortcuts into their own orders, a card
 * with counters for couriers, and a menu. The profile answer supplies the name, picture, badge and
 * counts, while the courier parts depend on the identity from useErrandIdentity and not on that
 * answer. The shortcuts and the couriers' tools are built once when the module loads, so their
 * translated texts are fixed from then on. The menu is built anew at each render.
 */
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { CentreBody, CentreCard, CentreMenu, MyOrdersCard } from '@/components/basics/CentreCard'
import { AUTH_BADGES, Counters, Profile, UserCentre } from '@/components/basics/Profile'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { ErrandFilter, ErrandType, ShareTitleKind } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import { int, type Id } from '@/utils/values'
import { isCourier, useErrandIdentity } from '../components/useErrandIdentity'
import { usePublishFlow } from '../components/usePublishFlow'

const { navigate } = NavigationService
const { buy, send } = ErrandType

/**
 * The type and the filter stay in the closure and travel as route parameters: TakeDeliveryMyOrder
 * picks its upper tab from `type` and hands `order_status` to its list as the starting filter.
 */
const state = (name: string, picture: string, type: number, order_status: number) => ({
  name,
  picture,
  open: () => navigate('TakeDeliveryMyOrder', { type, order_status }),
})

/**
 * The shortcut for confirming opens the bought errands, because the list of sent ones has no tab
 * for 待确认.
 */
const STATES = [
  state(t('ToPaid'), '/LocalECommerce/user/toBePaid.png', send, ErrandFilter.unpaid),
  state(t('toReceivedOrder'), '/ReachHome/common/togetDan.png', send, ErrandFilter.open),
  state(t('toBePickedUp'), '/LocalECommerce/user/toBeDelivered.png', send, ErrandFilter.taken),
  state(t('toBeConfirmed'), '/ReachHome/common/finshed.png', buy, ErrandFilter.changed),
  state(t('ToBeDelivered'), '/home/Mine/order_icon_3.png', send, ErrandFilter.onItsWay),
]

/**
 * Paths come without their extension, which is added here. The pictures in STATES don't pass
 * through this and carry their own.
 */
const entry = (name: string, picture: string, open: () => void) => ({
  name,
  picture: `${picture}.png`,
  width: 32,
  open,
})

const COURIERS_TOOLS = [
  entry(t('routeMmanagement'), '/MoxTakeDelivery/Mine/routes', () => navigate('RouteMmanagement')),
  entry('疫情保障', '/Phase2/delivery/protectHealthy', () => navigate('DeliveryHealthyLog')),
]

const recommend = () =>
  openShareSheet({
    share_module: ShareTitleKind.errands,
    notShow: 8,
    title: 'Ovani捎货·发现一个好用的APP，快来和我一起~',
    des: '同城捎货火热进行中...',
    linkUrl: SharePaths.getPath(21),
  })

/**
 * Gives back a handler instead of navigating, so tasks(1) can stand in the markup without opening
 * anything during the render.
 */
const tasks = (type: number) => () => navigate('TakerManOrder', { type })

interface ErrandProfile {
  user_pic: string
  user_name: string
  user_id: Id
  /**
   * Goes through int before the badge is looked up, since a Map would not match the text '1' with
   * the number 1.
   */
  is_auth: Id
  to_be_served_num: Id
  complete_num: Id
  cancelled_num: Id
}

/** The user's own page of the line. It asks for the profile in any case, which leads guests to the login. */
export default function TakeDeliveryMine() {
  usePublishFlow()
  const me = useLoad(() => DeliverOrderApi.getUserInfo<ErrandProfile>(), [], { onReturn: true })
  const { identity, asCourier } = useErrandIdentity()
  // Taken apart before any state is checked, so `data` has to be an object even while nothing has
  // arrived. What isn't named here ends up in `counts`.
  const { user_pic, user_name, user_id, is_auth, ...counts } = me.data

  // Built inside the component because the last entries depend on the identity: for anyone but a
  // courier an empty list is spread, which adds nothing.
  const menu = [
    entry(t('realNameAuth'), '/MoxTakeDelivery/Mine/cert', () => navigate('Certification')),
    entry(t('deliveryClerkAuth'), '/MoxTakeDelivery/Mine/takerman', () =>
      asCourier(() => navigate('TakeDeliveryApplyInfo')),
    ),
    entry(t('addressM'), '/LocalECommerce/user/addressManager', () =>
      navigate('TakeDeliveryAddressList', { type: '' }),
    ),
    entry('推荐捎货', '/MoxTakeDelivery/Mine/user_share', recommend),
    ...(isCourier(identity) ? COURIERS_TOOLS : []),
  ]

  return (
    <UserCentre>
      <Profile picture={user_pic} name={user_name} badge={AUTH_BADGES.get(int(is_auth))} line={['用户ID:', user_id]} />
      <CentreBody me={me}>
        <MyOrdersCard states={STATES} openAll={() => navigate('TakeDeliveryMyOrder')} />
        {isCourier(identity) && (
          <CentreCard title="我是捎货员" more={t('more')} open={tasks(1)}>
            <Counters
              ink={color.textGrayColor}
              counters={[
                ['待服务(单)', counts.to_be_served_num, tasks(1)],
                ['已完成(单)', counts.complete_num, tasks(2)],
                ['已取消(单)', counts.cancelled_num, tasks(3)],
              ]}
            />
          </CentreCard>
        )}
        <CentreMenu list={menu} />
      </CentreBody>
    </UserCentre>
  )
}
