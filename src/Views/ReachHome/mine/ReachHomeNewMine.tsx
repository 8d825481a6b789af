/*
 * Draws the customer's page: a profile, a card of order states with their counts, and shortcuts to
 * other screens. The profile and the counts come from two independent loads. The tables of states
 * and shortcuts are fixed when the module loads, and rendering only joins the counts to the
 * states.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { CentreBody, MyOrdersCard, ShortcutsCard } from '@/components/basics/CentreCard'
import { Profile } from '@/components/basics/Profile'
import { MessageBell } from '@/components/buttons/MessageBell'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { Customer } from './Customer'

const { navigate } = NavigationService

const PICTURES = '/ReachHome/common'
/**
 * Returns a press handler and does not navigate itself, so it can be called while the tables are
 * built. orders(0) opens the list for the card's "all" link, and the tabs pass their own numbers,
 * which skip 4.
 */
const orders = (type: number) => () => navigate('ReachHomeServiceOrder', { type })

/** An order list's tabs, each with the name of its count. */
const STATES = [
  { name: '待支付', picture: 'topaid', count: 'un_paid_num', open: orders(1) },
  { name: '待接单', picture: 'togetDan', count: 'pending_order_num', open: orders(2) },
  { name: '待服务', picture: 'toservice', count: 'waiting_for_service', open: orders(3) },
  { name: '服务中', picture: 'serviceing', count: 'in_service_num', open: orders(5) },
  { name: '已完成', picture: 'finshed', count: 'completed_num', open: orders(6) },
] as const

/**
 * Takes its keys from STATES, so a tab with a new count name adds the field here. This needs the
 * "as const" above: without it the names would widen to string, and a misspelt one would pass the
 * type check.
 */
type Counts = Record<(typeof STATES)[number]['count'], Id>

/**
 * Unlike the pictures in STATES, these are full paths already, as the list goes to ShortcutsCard
 * unchanged.
 */
const PAGES = [
  {
    name: t('addressM'),
    picture: `${PICTURES}/adressmange.png`,
    open: () => navigate('ReachHomeAddressList', { type: 1, comeType: 2 }),
  },
  { name: t('coupons'), picture: `${PICTURES}/coupons2.png`, open: () => navigate('ReachHomeCouponList') },
  { name: t('browsingHistory'), picture: `${PICTURES}/liulan.png`, open: () => navigate('ReachHomeHistory') },
  { name: t('collectionService'), picture: `${PICTURES}/collect.png`, open: () => navigate('ReachHomeCollect') },
]

/** The customer's own page within the line's home. Its ways on need no answer, so they wait for none. */
export default function ReachHomeNewMine() {
  const me = useLoad(() => FamilyEntryApi.getUserBaseInfo<Customer>(), [], { onReturn: true })
  // Its state is not handed to CentreBody, which gets only me. A failure of the counts therefore
  // does not count as a failure of the page.
  const counts = useLoad(() => FamilyClassifyApi.getUserCountBaseInfo<Counts>(), [], { onReturn: true })
  const { user_pic, username, user_id } = me.data
  // Swaps the count's name for its value and completes the picture's path. If un_paid_num is 3,
  // the first tab gets count 3 and /ReachHome/common/topaid.png. Before the answer the count is
  // undefined.
  const states = STATES.map(({ picture, count, ...state }) => ({
    ...state,
    picture: `${PICTURES}/${picture}.png`,
    count: counts.data[count],
  }))

  // The gradient comes first among the children, so the header, the profile and the cards are
  // painted over it.
  return (
    <View style={CommonStyles.greyContainer}>
      <LinearGradient colors={['#CDF3F7', color.inputBackground]} style={styles.ground} />
      <PageHeader navTitle={t('user')} showLeftBtn type={2} />
      <Profile
        picture={user_pic}
        name={username}
        line={['ID：', user_id]}
        end={<MessageBell imgType={1} />}
        ink={color.textBlockColor}
      />
      <CentreBody me={me}>
        <MyOrdersCard states={states} more={t('all')} openAll={orders(0)} />
        <ShortcutsCard list={PAGES} />
      </CentreBody>
    </View>
  )
}

/**
 * Out of the layout's flow, so it takes no room and the header still begins at the top.
 */
const styles = StyleSheet.create({ ground: { position: 'absolute', top: 0, left: 0, right: 0, height: SW(420) } })
