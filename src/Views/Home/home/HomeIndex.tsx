import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerAhead } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { AfterFirstRow } from '@/components/basics/AfterFirstRow'
import { FailedView } from '@/components/basics/EmptyView'
import { IndexPlaceholder } from '@/components/basics/Placeholders'
import { FloatingContactButton } from '@/components/buttons/FloatingContactButton'
import { RewardsEntrance, type RewardsHandle } from '@/components/buttons/RewardsEntrance'
import { HomeComponentFeed, type FeedHandle } from '@/components/feed/HomeComponentFeed'
import type { HomeComponent } from '@/components/feed/HomeComponent'
import { Ground } from '@/components/media/Picture'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { useScreen, useWhileOnTop } from '@/hooks/useScreen'
import { topInset } from '@/platform/insets'
import { $loading } from '@/platform/overlays'
import { isStartedByLink } from '@/platform/startLink'
import { afterFirstRow, showFirstRow } from '@/router/firstRow'
import { NavigationService } from '@/router/NavigationService'
import { IsOnTop } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { PointsEntryModule, Review } from '@/utils/numberings'
import { screenH, SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { OpenPlatformTabBar } from './components/OpenPlatformTabBar'
import { HomePublishMenu } from '../components/HomePublishMenu'
import { NotOpenDialog } from '../components/NotOpenDialog'
import { RedPacketCurtain, type RedPacketHandle } from '../components/RedPacketCurtain'
import { useAppDuties, useBackTwiceToExit, useStartLocation } from './duties'

const { dispatch, getState } = AppStore
const { navigate } = NavigationService

/** The bottom of the stack. An open platform has a look and a tab bar of its own, a regional one the shell's bar. */
export default function HomeIndex() {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  useShellBar(!isOpenPlatform)
  useAppDuties()
  useBackTwiceToExit()
  useStartLocation(isOpenPlatform)

  return (
    <>
      {isOpenPlatform ? <OpenPlatformHome /> : <RegionalHome />}
      <ClosedLinkPrompt />
    </>
  )
}

function RegionalHome() {
  const rewards = useRef<RewardsHandle>(null)
  const curtain = useRef<RedPacketHandle>(null)
  const checkPacket = () => afterFirstRow(() => curtain.current?.checkIsHasPacket())
  useAppEvent(AppEvents.CLOSE_ADVERTISE, checkPacket)
  // A login or a region brings another home, which is drawn after that event.
  const begin = useEffectEvent(() => getState().EventReducer.comeNum && checkPacket())
  useEffect(() => void begin(), [])

  return (
    <View style={styles.page}>
      <Header whiteStyle messageType={2}>
        <Ground picture="/home/homeBackground.png" style={styles.regionalGround} />
      </Header>
      <View style={styles.sheetEdge} />
      <Feed onReload={() => rewards.current?.getSetting()} />
      <HomePublishMenu />
      <RedPacketCurtain ref={curtain} packetType={1} />
      <AfterFirstRow>
        <RewardsEntrance ref={rewards} module_type={PointsEntryModule.appHome} />
        <FloatingContactButton type={1} bottom={CONTACT_BOTTOM} highest={screenH - 180} />
      </AfterFirstRow>
    </View>
  )
}

function OpenPlatformHome() {
  const act = useAction()
  const { isOnTop } = useScreen()
  const openShopkeeper = () =>
    act(
      async () => (await askLogin()) && CommonApi.userInfo<{ shopkeeper_examine_status?: Id }>({}),
      ({ data }) => {
        const isShopkeeper = int(data?.shopkeeper_examine_status) === Review.approved
        if (isOnTop()) navigate(isShopkeeper ? 'ShopkeeperCenter' : 'ApplyShopkeeper')
      },
    )
  const tabs: Record<number, (() => void) | undefined> = {
    2: () => navigate('NewYearHome'),
    3: () => emitEvent(AppEvents.CLICK_PUBLIC_BUTTON, 'HomeIndex'),
    4: openShopkeeper,
    5: () => navigate('HomeUser'),
  }

  return (
    <View style={[styles.page, styles.grey]}>
      <Ground picture="/home/News/homeBackground2x.png" style={styles.openGround} />
      <Header messageType={3} />
      <Feed />
      <OpenPlatformTabBar initSelect={1} jumpPage={(index) => tabs[index]?.()} />
      <HomePublishMenu />
    </View>
  )
}

/** Its children are drawn behind it. */
const Header = ({ children, ...look }: { whiteStyle?: boolean; messageType: 2 | 3; children?: ReactNode }) => (
  <View style={styles.header}>
    {children}
    <LocationHeader
      {...look}
      showScan
      showPlatformName
      messageShow
      jumpSearchPage={() => navigate('SmSearch', { fromPage: 0 })}
    />
  </View>
)

/** Another platform begins with the skeleton, not with the feed of the former. */
function Feed(props: { onReload?(): void }) {
  const platform = useAppState(({ LoginReducer }) => String(LoginReducer.appUserInfo?.present_platform_id))
  return <PlatformFeed key={platform} {...props} />
}

function PlatformFeed({ onReload }: { onReload?(): void }) {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  const load = async () => {
    const answer = await HomeApi.getComponentInfo<HomeComponent[]>()
    if (answer.code === 200) $loading.hideLoading() // a change of platform waits for its feed
    return answer
  }
  const blocks = useRows(load, [], { early: () => answerAhead(HomeApi.getComponentInfo), when: useHasBeenSeen() })
  const feed = useRef<FeedHandle>(null)
  const reload = () => {
    blocks.reload()
    feed.current?.ajaxSending()
    onReload?.()
  }
  useAppEvent(AppEvents.UPDATE_PAGE, reload)
  const hasCome = blocks.state !== 'loading'
  useEffect(() => {
    if (hasCome) setTimeout(showFirstRow, PAINTING)
  }, [hasCome])

  return (
    <View style={styles.feed}>
      {blocks.state === 'loading' && <IndexPlaceholder isOpenPlatform={isOpenPlatform} />}
      {blocks.state === 'failed' && <FailedView retry={reload} style={styles.failed} />}
      {blocks.state === 'ready' && <HomeComponentFeed ref={feed} componentList={blocks.data} onRefresh={reload} />}
    </View>
  )
}

/** Who comes by a link to another screen needs the feed only when they turn to the home. */
function useHasBeenSeen() {
  const { isOnTop } = useScreen()
  const [hasBeenSeen, setHasBeenSeen] = useState(!isStartedByLink)
  const look = () => isOnTop() && setHasBeenSeen(true)
  useWhileOnTop(() => void setTimeout(look)) // by then the link is open
  return hasBeenSeen
}

/** Other screens have such links too, so it covers whichever is on top. */
function ClosedLinkPrompt() {
  const [isShown, setIsShown] = useState(false)
  useAppEvent(AppEvents.Display_prompt, () => setIsShown(true))
  return (
    <IsOnTop value>
      <NotOpenDialog isShown={isShown} close={() => setIsShown(false)} />
    </IsOnTop>
  )
}

/** Keeps the shell's bottom bar in step with the layout while the home is on top. */
function useShellBar(isShown: boolean) {
  const show = () => {
    dispatch(AppActions.bottomMenuState(getState().BottomTabReducer.indexBottomData))
    dispatch(AppActions.bottomNavigate(0))
    dispatch(AppActions.showBottomNav(isShown))
  }
  useWhileOnTop(show, isShown)
}

const TOP = topInset || 25
const EDGE = SW(24)
/** Milliseconds in which the rows in view and their pictures are drawn. */
const PAINTING = 500
/** In the corner, below the way to the points. */
const CONTACT_BOTTOM = SW(12)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  grey: { backgroundColor: color.inputBackground },
  header: { paddingTop: TOP },
  regionalGround: { bottom: -EDGE },
  openGround: { height: SH(470) },
  sheetEdge: {
    height: EDGE,
    borderTopLeftRadius: EDGE,
    borderTopRightRadius: EDGE,
    backgroundColor: color.white,
  },
  feed: { flex: 1, overflow: 'hidden' },
  failed: { marginTop: SH(160) },
})
