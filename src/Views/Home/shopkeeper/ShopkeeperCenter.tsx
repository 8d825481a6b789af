/*
 * Shows a shopkeeper's profile, sums and menu, or sends the user on to the application. The user
 * is loaded first, and their approval decides both whether the earnings are requested and which of
 * the two views is drawn. The earnings fill in later, so the page appears before its sums are
 * known. A failure to load them is shown inside the card with the sums and leaves the menu usable.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { CentreMenu } from '@/components/basics/CentreCard'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Counters, Profile } from '@/components/basics/Profile'
import { OutlinedPill } from '@/components/buttons/small'
import { PageGround } from '@/components/media/Picture'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import type { ParamsOf, RouteName } from '@/router/routes'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne, isSum, yuan, type Id } from '@/utils/values'
import { isShopkeeper, type UserProfile } from '../centre/menus'

/**
 * Taken off its object, so it is called without `NavigationService` as `this` and must not depend
 * on it.
 */
const { navigate } = NavigationService

interface Earnings {
  total_revenue: Id
  current_balance: Id
  withdrawal_balance: Id
  job_activity_num: Id
}

/** The home of an approved shopkeeper. Anyone else is sent on to the application. */
export default function ShopkeeperCenter() {
  const { replace } = useScreen()
  const me = useLoad(() => CommonApi.userInfo<UserProfile & { level: Id }>({}), [], { onReturn: true })
  const isApproved = isShopkeeper(me.data)
  // Held back by `when` until the user is known to be a shopkeeper, so applicants cause no request
  // for a balance.
  const earnings = useLoad(() => HomeApi.getShopkeeperBalanceInfo<Earnings>(), [], { when: isApproved, onReturn: true })
  // The state has to be checked too: before the answer, or after a failed one, a missing approval
  // proves nothing, and an approved shopkeeper would be sent away.
  const mustApply = me.state === 'ready' && !isApproved
  useEffect(() => {
    // Replaces this screen instead of stacking on it, or going back would land here and be sent on
    // again.
    if (mustApply) replace('ApplyShopkeeper')
  }, [mustApply, replace])

  // Covers the loading, a failure and the moment before the effect above has replaced the screen.
  // `Page` tells these apart by the state of `me`.
  if (!isApproved)
    return (
      <View style={CommonStyles.container}>
        <PageHeader navTitle={t('ShopkeeperRecruitment')} type={2} showLeftBtn />
        <Page {...me} skeleton={<Cards />} />
      </View>
    )

  const { user_pic, user_name, level } = me.data
  // These may still be undefined here. `sumText` then holds the place of each sum, and the menu
  // entry gets an undefined `num`.
  const { total_revenue, current_balance, withdrawal_balance, job_activity_num } = earnings.data
  const entries = entriesOf(level, job_activity_num)
  // The user is asked for again as well, so an approval that has ended is noticed and leads to the
  // application.
  const reload = () => [me, earnings].forEach((one) => one.reload())
  return (
    <View style={CommonStyles.greyContainer}>
      <PageGround picture="/home/Mine/ShopCenter_bg.png" height={410} />
      <PageHeader navTitle={t('ShopkeeperCenter')} type={1} showLeftBtn />
      <Page isClear reload={reload} isReloading={earnings.isReloading}>
        <Profile
          picture={user_pic}
          name={user_name}
          end={<OutlinedPill title="我的资料" tint={color.white} onPress={() => navigate('ApplyShopkeeper')} />}
        />
        <View style={styles.cards}>
          <View style={styles.card}>
            <Counters
              ink={color.textGrayColor}
              counters={[
                ['总收益', sumText(total_revenue), () => navigate('MyEarnings')],
                ['当前余额', sumText(current_balance), () => navigate('MyBalance')],
                ['可提现', sumText(withdrawal_balance), () => navigate('Withdrawal')],
              ]}
            />
            {earnings.state === 'failed' && <FailedView isSmall {...earnings.page} style={styles.failed} />}
          </View>
          {[0, 3, 6].map((first) => (
            <CentreMenu key={first} list={entries.slice(first, first + 3)} />
          ))}
        </View>
      </Page>
    </View>
  )
}

const Cards = () => (
  <View style={styles.cards}>
    {[1, 2, 3].map((group) => (
      <ImgContent key={group} width={690} height={282} radius={16} />
    ))}
  </View>
)

/** Keeps its place while the sum is unknown: a space as high as the "￥". */
const sumText = (sum?: Id) => (isSum(sum) ? yuan(sum, '￥') : '\u3000')

function entriesOf(level?: Id, num?: Id) {
  // `Name` ties the parameters to the route, so the compiler checks them at each entry below.
  const entry = <Name extends RouteName>(name: string, picture: string, route: Name, ...params: ParamsOf<Name>) => ({
    name,
    picture,
    width: 40,
    open: () => navigate(route, ...params),
  })
  const centre = (id: number) => `/home/Mine/shoperCenter/center_${id}.png`
  const team = entry(t('MyTeam'), centre(1), 'MyTeam')
  // Nine entries for level 1 and eight for others, which the page cuts at 0, 3 and 6 into groups
  // of 3, 3 and 3 or 3, 3 and 2. A tenth would not be drawn unless the page got another cut.
  return [
    ...(isOne(level) ? [team] : []),
    entry(t('MyInvitation'), centre(2), 'MyInvitation'),
    entry(t('ShopkeeperRanking'), '/Phase2/shop/rank.png', 'ShopkeeperRanking', { level }),
    entry(t('MyEarnings'), centre(3), 'MyEarnings'),
    entry(t('ShopkeeperManual'), centre(4), 'ShopkeeperManual'),
    entry(t('ShopkeeperMainPromotion'), centre(5), 'ShopkeeperMainPush'),
    entry(t('ShopkeeperCopy'), centre(6), 'ManagerWords'),
    entry(t('PromotionPoster'), centre(7), 'PromotionPoster'),
    { ...entry(t('PromotionMakeMoney'), '/home/Mine/promontion.png', 'PromotionMakeMoney'), num },
  ]
}

const styles = StyleSheet.create({
  cards: { gap: SW(20), padding: SW(30) },
  card: { borderRadius: SW(16), backgroundColor: color.white },
  failed: { paddingBottom: SW(26) },
})
