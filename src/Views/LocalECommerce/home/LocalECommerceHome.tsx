/*
 * Builds the shops' home page: a fixed frame with the location header and floating buttons, around
 * a list of sections that the server composes. The frame counts changes of place and uses the
 * count as the key of `Sections`, which then loads anew. Beside the list, `Sections` also has the
 * user's standing as a shop owner fetched into the store, where other pages can read it.
 */
import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { inPassing } from '@/api/client/ApiClient'
import { GoodsApi } from '@/api/GoodsApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { PageHeader } from '@/components/bars/PageHeader'
import { IndexPlaceholder } from '@/components/basics/Placeholders'
import { FloatingContactButton } from '@/components/buttons/FloatingContactButton'
import { RewardsEntrance } from '@/components/buttons/RewardsEntrance'
import { feedRows } from '@/components/feed/feedRows'
import { PagedList } from '@/components/lists/PagedList'
import { Icon } from '@/components/media/Picture'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { checkIsLogin } from '@/utils/CommonUtils'
import { PointsEntryModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { ShopEntry } from '@/utils/shopEntry'
import { int } from '@/utils/values'
import { inOrder, rowsOfSection, type StorefrontComponent } from './components/sections'

/** `isShowTitle` is for a host without the shell's title bar. */
export default function LocalECommerceHome({ isShowTitle }: { isShowTitle?: boolean }) {
  // Changes the ground of the page here, and in `Sections` also how the rows are made and whether
  // a skeleton is shown.
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  // In another place the page begins anew: the former one's offers mustn't stay while it loads.
  const [moves, setMoves] = useState(0)
  // Each event raises the key of `Sections`, so React discards the old instance together with its
  // rows. From the first event on `isFirst` is false.
  useAppEvent(AppEvents.UPDATE_PAGE, () => setMoves((count) => count + 1))

  return (
    <View style={[CommonStyles.container, isOpenPlatform && styles.grey]}>
      {isOpenPlatform && (
        <Icon picture="/home/News/business_bg.png" width={750} resizeMode="stretch" style={styles.ground} />
      )}
      {isShowTitle && <PageHeader navTitle={t('localECommerce')} showLeftBtn type={2} />}
      <LocationHeader
        messageShow
        messageType={3}
        jumpSearchPage={() => NavigationService.navigate('SmSearch', { fromPage: 8 })}
      />
      <Sections key={moves} isFirst={!moves} isOpenPlatform={isOpenPlatform} />
      <RewardsEntrance module_type={PointsEntryModule.shops} />
      <FloatingContactButton type={2} bottom={CONTACT_BOTTOM} highest={635} />
    </View>
  )
}

/**
 * Lives for one place only: nothing in it has to be reset, since a new key mounts it afresh.
 */
function Sections({ isFirst, isOpenPlatform }: { isFirst: boolean; isOpenPlatform: boolean }) {
  // Runs once for each mount, and so again after each change of place. `void` drops the promise,
  // as an effect may return nothing but a clean-up function.
  useEffect(() => void storeEntryStatus(), [])

  const { data, state, reload } = useRows(() => GoodsApi.getIndexComponentList<StorefrontComponent[]>(), [], {
    onReturn: true,
  })
  // The props for `PagedList`, made again only when the data or the platform's look changes, not
  // on each render.
  const rows = useMemo(
    () => feedRows(inOrder(data), (section) => rowsOfSection(section, isOpenPlatform), isOpenPlatform),
    [data, isOpenPlatform],
  )

  // The placeholder is drawn for the usual look, and only for the first load: after a change of
  // place, or on an open platform, the list gets none.
  return (
    <PagedList
      {...rows}
      state={state}
      retry={reload}
      skeleton={isFirst && !isOpenPlatform ? <IndexPlaceholder /> : undefined}
      contentContainerStyle={styles.sections}
      hideBottomTip
    />
  )
}

/**
 * Stores whether the user has a shop and how far its approval is. Signed-out users cause no
 * request, and an answer with a code other than 200 or without data leaves the store as it was.
 * Numbers that come as text are converted first: "1" is stored as 1.
 */
async function storeEntryStatus() {
  const isSignedIn = await checkIsLogin()
  const answer = isSignedIn && (await inPassing(() => ShopClassifyApi.shopExamineStatusInfo<ShopEntry | null>()))
  if (!answer || answer.code !== 200 || !answer.data) return
  const { is_entry, examine_status } = answer.data
  AppStore.dispatch(AppActions.addShopEntryStatus({ is_entry: int(is_entry), examine_status: int(examine_status) }))
}

/** In the corner, below the way to the points. */
const CONTACT_BOTTOM = SW(12)

/**
 * `ground` is absolute so that the picture takes no room in the column. As it is the first child,
 * the header and the list are drawn over it.
 */
const styles = StyleSheet.create({
  grey: { backgroundColor: color.inputBackground },
  ground: { position: 'absolute' },
  sections: { paddingTop: SW(10) },
})
