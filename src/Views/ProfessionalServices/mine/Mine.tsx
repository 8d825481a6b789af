/*
 * Shows the user's profile, the shortcuts to their orders and a menu, in one form for experts and
 * another for customers. One request feeds it all, and `is_service` in its answer decides the
 * form: an expert also gets counters, a longer menu and a switch for taking orders. The profile is
 * drawn in each state of the load, while orders and menu wait until it is ready.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { CentreBody, CentreMenu, MyOrdersCard } from '@/components/basics/CentreCard'
import { ImgContent } from '@/components/basics/Placeholders'
import { Counters, Profile, UserCentre } from '@/components/basics/Profile'
import { Text } from '@/components/basics/Text'
import { Flag } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { useLoad } from '@/hooks/useLoad'
import { useToggle } from '@/hooks/useToggle'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ProOrderStatus, Review, SellerType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'

/**
 * The fields may be absent while loading, and the optional ones also afterwards, so flags are read
 * through `isOne` and `int` rather than compared directly.
 */
interface ProviderIdentity {
  /** 1: an expert, to whom the fields from `work_status` on belong. */
  is_service: Id
  /** The `Review` of the application, if there is one. */
  examine_status?: Id
  /**
   * At 1 the profile carries the badge.
   */
  is_auth: Id
  user_name: string
  user_pic: string
  user_phone: string
  /** 1: takes orders. */
  work_status?: Id
  /**
   * Follows the words of the expert's flag, to say as what they have joined.
   */
  classify_name?: string
  /**
   * Shown under the heading for the time in practice.
   */
  employment_name?: string
  sales_num?: Id
}

const { navigate } = NavigationService

const PICTURES = '/ProfessionalServices/other'

/**
 * Makes one shortcut of the orders card. The state travels as `order_status` to the same route
 * that `openAll` opens with 0.
 */
const ordersThatAre = (name: string, picture: string, order_status: number) => ({
  name,
  picture: `${PICTURES}/${picture}.png`,
  open: () => navigate('ProfessionalServicesMyOrder', { order_status }),
})

/**
 * Unpaid orders and those with a difference to pay have no shortcut here, though the customer's
 * order page lists both states.
 */
const STATES = [
  ordersThatAre(t('professionalServicesOrderToBeReceived'), 'wait', ProOrderStatus.toAccept),
  ordersThatAre(t('professionalServicesInService'), 'group_copy', ProOrderStatus.serving),
  ordersThatAre(t('professionalServicesCompleted'), 'finish', ProOrderStatus.done),
  ordersThatAre(t('professionalServicesCancelled'), 'cancel', ProOrderStatus.cancelled),
]

/**
 * Adds the extension to the picture, so callers pass a path without one. Unlike `ordersThatAre` it
 * expects the full path, because the menus draw on several folders.
 */
const entry = (name: string, picture: string, open: () => void) => ({
  name,
  picture: `${picture}.png`,
  width: 32,
  open,
})

/**
 * Kept apart because both menus end or begin with it: it is last for an expert and first for a
 * customer.
 */
const COLLECTIONS = entry(t('professionalServicesMyCollection'), `${PICTURES}/my_collect`, () =>
  navigate('ProfessionalServicesMyCollection'),
)

/**
 * Its first entry leads to the orders an expert received, whereas the orders card above the menu
 * leads to those the user placed.
 */
const EXPERTS_MENU = [
  entry(t('professionalServicesOrderManagement'), '/moxBenefits/ExchangeOrder', () =>
    navigate('ProfessionalServicesOrderManagement'),
  ),
  entry(t('professionalServicesMyService'), `${PICTURES}/group_copy`, () => navigate('ProfessionalServicesMyService')),
  entry('资料设置', '/MoxCarpool/certification', () => navigate('EntryDetails')),
  entry(t('professionalServicesMyAccount'), '/home/Mine/shoperCenter/center_3', () =>
    navigate('ProfessionalServicesMyAccount'),
  ),
  entry('保证金', '/LocalECommerce/myShop/deposit', () =>
    navigate('SecurityDeposit', { fromPage: SellerType.professional }),
  ),
  COLLECTIONS,
]

const BADGE = { picture: `${PICTURES}/id_card.png`, 'aria-label': '已实名', width: 40 }

/** The user's own page of the line: an expert's desk, or a customer's. Until the server says which, it is neither. */
export default function Mine() {
  const me = useLoad(() => ProfessionalServicesApi.getServiceUserInfo<ProviderIdentity>(), [], { onReturn: true })
  const toggle = useToggle()
  // The last three belong to experts and are drawn only under `isExpert`.
  const { user_pic, user_name, user_phone, classify_name, employment_name, sales_num } = me.data
  const isExpert = isOne(me.data.is_service)
  // Drives both the `aria-checked` state and the picture of the switch. Mind the names:
  // `switch_close` is the picture for working, `switch` the one for not working.
  const isWorking = isOne(me.data.work_status)
  // An application that is still waiting opens its details. With any other status, or with none,
  // the user starts by choosing the type of entry.
  const apply = () =>
    navigate(
      int(me.data.examine_status) === Review.waiting ? 'EntryDetails' : 'ProfessionalServicesChooseTheTypeOfStay',
    )
  // Only a customer is offered to apply, as an expert has already joined.
  const menu = isExpert ? EXPERTS_MENU : [COLLECTIONS, entry('入驻专业服务商', `${PICTURES}/people`, apply)]

  // The two grey blocks, 230 and 190 high, hold the room of the orders card and the menu while
  // loading. The switch hands `toggle` the loaded page, the name of the field and the request that
  // stores the new value, so the field name must match the one `isWorking` reads. Its last
  // argument does nothing, since no further step is needed here.
  return (
    <UserCentre>
      <Profile
        picture={user_pic}
        name={user_name}
        tag={
          isExpert && (
            <Flag picture={`${PICTURES}/flags_bg.png`} style={styles.class}>
              已入驻{classify_name}
            </Flag>
          )
        }
        badge={isOne(me.data.is_auth) && BADGE}
        line={['手机号：', user_phone]}
      />
      {isExpert && (
        <View>
          <Counters
            counters={[
              ['执业时间', employment_name],
              ['服务人数', sales_num],
            ]}
          />
          <View style={styles.divider} />
        </View>
      )}
      <CentreBody me={me}>
        {me.state === 'loading' &&
          [230, 190].map((height) => <ImgContent key={height} width={690} height={height} radius={16} />)}
        {me.state === 'ready' && (
          <>
            <MyOrdersCard
              states={STATES}
              openAll={() => navigate('ProfessionalServicesMyOrder', { order_status: 0 })}
            />
            <CentreMenu list={menu} />
          </>
        )}
        {isExpert && (
          <Pressable
            role="switch"
            aria-label="工作状态"
            aria-checked={isWorking}
            style={styles.work}
            onPress={() =>
              toggle(
                me,
                'work_status',
                (work_status) => ProfessionalServicesApi.editWorkStatus({ work_status }),
                () => {},
              )
            }
          >
            <Text style={look.secondary}>工作状态</Text>
            <Icon picture={`${PICTURES}/${isWorking ? 'switch_close' : 'switch'}.png`} width={72} height={40} />
          </Pressable>
        )}
      </CentreBody>
    </UserCentre>
  )
}

/**
 * The divider is taken out of the flow and set at half the width, between the two counters, so it
 * takes no room from them.
 */
const styles = StyleSheet.create({
  class: { paddingRight: SW(24), color: color.white },
  divider: {
    position: 'absolute',
    top: SW(40),
    bottom: SW(40),
    left: '50%',
    width: 1,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  work: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SH(94),
    paddingHorizontal: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
})
