import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { AUTH_BADGES, Counters } from '@/components/basics/Profile'
import { Text } from '@/components/basics/Text'
import { MessageBell } from '@/components/buttons/MessageBell'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Icon, PageGround, Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import type { Switches } from '@/components/modules/ModuleHelpers'
import { AppConfig } from '@/config/AppConfig'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { useOnReturn } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { HomePublishMenu } from '../components/HomePublishMenu'
import { MenuTile } from '../components/MenuTile'
import { NotOpenDialog } from '../components/NotOpenDialog'
import { APPLY_SHOPKEEPER, isShopkeeper, menusOf, type Target, type UserProfile } from './menus'
import { useJumpPage } from './useJumpPage'

const PUBLISH = {
  1: () => NavigationService.navigate('SmHome', { bottomMenuClickStatus: true }),
  4: () => NavigationService.navigate('CarpoolIndex'),
}

export default function HomeUser() {
  const profile = useLoad(() => CommonApi.userInfo<UserProfile>({}), [])
  const switches = useLoad(() => CommonApi.appModuleSwitch<Switches>(), [])
  const tipOffs = useLoad(() => LocalInformationApi.getIsStartBrokeNews<{ is_start_broke_news: Id }>(), [])
  const earnings = useLoad(() => HomeApi.getShopkeeperBalanceInfo<{ job_activity_num: Id }>(), [])
  const reload = () => [profile, switches, tipOffs, earnings].forEach((one) => one.reload())
  const isSignedIn = useIsSignedIn()
  // Who has logged out and left the login would be sent straight back to it.
  useOnReturn(() => isSignedIn && reload())
  useAppEvent(AppEvents.UPDATE_USERINFO, reload)

  const [isRefused, setIsRefused] = useState(false)
  const jumpPage = useJumpPage(() => setIsRefused(true))

  const isKnown = isSignedIn && profile.state === 'ready'
  const userInfo = isKnown ? profile.data : {}
  const known = { ...tipOffs.data, ...earnings.data, userInfo, switches: switches.data }

  return (
    <View style={CommonStyles.greyContainer}>
      <PageGround picture="/home/Mine/bg_user.png" height={496} />
      <PageHeader navTitle={t('user')} type={1}>
        <PictureButton
          label={t('setting')}
          picture="/home/Mine/settint.png"
          width={44}
          onPress={() => jumpPage({ routerName: 'SettingPage' })}
        />
      </PageHeader>
      <Page isClear reload={reload} isReloading={profile.isReloading} style={styles.page}>
        <Profile userInfo={userInfo} jumpPage={jumpPage} />
        <Figures userInfo={userInfo} jumpPage={jumpPage} />
        {isKnown && menusOf(known).map((group) => <Group key={group.title} {...group} jumpPage={jumpPage} />)}
        {profile.state === 'loading'
          ? [1, 2, 3].map((group) => <ImgContent key={group} width={690} height={248} radius={20} />)
          : !isKnown && <FailedView retry={reload} />}
        {userInfo.shopkeeper_examine_status !== undefined && !isShopkeeper(userInfo) && (
          <PictureButton
            label="申请成为掌柜"
            picture="/home/Mine/partner.png"
            width={690}
            height={180}
            onPress={() => jumpPage(APPLY_SHOPKEEPER)}
          />
        )}
        <View style={styles.licences}>
          <Licence title="营业执照" picture="/home/yyzz.jpg" />
          <Licence title="人力资源服务许可证" picture="/home/rlzy.jpg" />
        </View>
      </Page>
      <HomePublishMenu targets={PUBLISH} />
      <NotOpenDialog isShown={isRefused} close={() => setIsRefused(false)} />
    </View>
  )
}

interface Part {
  userInfo: Partial<UserProfile>
  jumpPage(target: Target): void
}

function Profile({ userInfo, jumpPage }: Part) {
  const badge = AUTH_BADGES.get(int(userInfo.is_auth))
  return (
    <View style={styles.profile}>
      <Photo uri={userInfo.user_pic} name={userInfo.user_name} style={styles.avatar} />
      <View style={styles.names}>
        <View style={styles.line}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={[look.heading, styles.white, styles.name]}>
            {userInfo.user_name}
          </Text>
          {badge && <Icon {...badge} width={112} height={32} />}
          <Pressable
            role="link"
            hitSlop={SW(28)}
            style={styles.more}
            onPress={() => jumpPage({ routerName: 'MoreCertification', parmas: { userInfo } })}
          >
            <Text style={[look.secondary, styles.white]}>更多认证</Text>
            <Icon picture="/home/Mine/more.png" width={14} height={24} />
          </Pressable>
        </View>
        <Text style={[look.secondary, styles.white]}>用户ID:{userInfo.user_id}</Text>
      </View>
      <MessageBell imgType={2} />
    </View>
  )
}

const Figures = ({ userInfo, jumpPage }: Part) => (
  <View style={styles.card}>
    <Counters
      ink={color.textGrayColor}
      counters={[
        ['余额', userInfo.user_wallet_money, () => jumpPage({ routerName: 'MyBalance' })],
        ['积分', userInfo.user_integral, () => jumpPage({ routerName: 'BenefitsIntegral' })],
        ['代金券', userInfo.cash_coupon_count, () => jumpPage({ routerName: 'BenefitsVoucher' })],
        ['优惠券', userInfo.coupon_count, () => jumpPage({ routerName: 'BenefitsCoupon' })],
      ]}
    />
  </View>
)

const Group = ({ title, columns, entries, jumpPage }: ReturnType<typeof menusOf>[number] & Pick<Part, 'jumpPage'>) => (
  <View style={styles.card}>
    {!!title && (
      <Text role="heading" style={[look.cardTitle, styles.heading]}>
        {title}
      </Text>
    )}
    <View style={styles.row}>
      {entries.map((entry) => (
        <Pressable
          key={entry.title}
          role="link"
          style={[styles.cell, { width: `${100 / columns}%` }]}
          onPress={() => jumpPage(entry)}
        >
          <MenuTile content={entry} />
        </Pressable>
      ))}
    </View>
  </View>
)

const Licence = ({ title, picture }: { title: string; picture: string }) => (
  <Pressable role="link" style={styles.licence} onPress={() => showPictures([AppConfig.rootImg + picture])}>
    <Text style={look.hint}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  page: { gap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(40) },
  profile: { ...CommonStyles.flexCenter, gap: SW(20), paddingVertical: SW(10) },
  avatar: { width: SW(120), height: SW(120), borderRadius: SW(60) },
  names: { flex: 1, minWidth: 0, gap: SW(12) },
  line: { ...CommonStyles.flexCenter, gap: SW(12) },
  name: { flexShrink: 1 },
  more: { ...CommonStyles.flexCenter, flexShrink: 0, gap: SW(6) },
  white: { color: color.white },
  card: { paddingVertical: SW(10), borderRadius: SW(20), backgroundColor: color.white },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  heading: { paddingHorizontal: SW(30), paddingTop: SW(16) },
  cell: { paddingVertical: SW(22) },
  licences: { flexDirection: 'row', justifyContent: 'center' },
  licence: { padding: SW(26) },
})
