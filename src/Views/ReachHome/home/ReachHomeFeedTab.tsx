/*
 * Builds the front page of the home services from a template that the server sends. Collections in
 * it become grids of buttons; if it also has a part for offers, the grids become the header of a
 * paged list, with tabs, filters and chips as its bar. Those controls change the one filter of
 * `useServiceFilters`, and `useOffers` reads its rows by that filter. Without an offers part the
 * grids stand alone.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { SearchLink } from '@/components/bars/SearchLink'
import { TopTabList } from '@/components/bars/tabs'
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { IndexPlaceholder } from '@/components/basics/Placeholders'
import { Strip } from '@/components/basics/Strip'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { NavGrid, type NavButton } from '@/components/feed/NavGrid'
import { Chip } from '@/components/forms/Chip'
import { PagedList } from '@/components/lists/PagedList'
import { Icon, PageGround } from '@/components/media/Picture'
import { useRegion } from '@/components/place/useRegion'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSame, listOf, type Id } from '@/utils/values'
import type { ServiceCategory } from '../categories/useServiceCategories'
import { useServiceFilters } from '../categories/useServiceFilters'
import { openSearch } from '../components/openSearch'
import { useOffers } from './components/useOffers'

interface CollectionButton extends NavButton {
  /**
   * Goes to the list of the collection as its `id` when the button is pressed.
   */
  detail_id: Id
}

/** A part of the page, as the platform has put it together. */
interface ReachHomeComponent {
  component_id: Id
  /**
   * In a collection the entries are buttons. In the offers part they are tabs, of which only `id`,
   * the kind of list, and `nav`, the title, are read.
   */
  component_info?: (CollectionButton & { id: Id; nav: string })[]
}

/** By `component_id`. */
const Part = { collections: 2, largeCollections: 10, offers: 11 }

/** Collections of services, then what is offered near the user. */
export default function ReachHomeFeedTab() {
  const template = useRows(() => FamilyClassifyApi.templateComponent<ReachHomeComponent[]>(), [])
  const recommended = useRows(
    () => FamilyClassifyApi.getServiceSecondClassifyList<ServiceCategory[]>({ pid: 0, is_recommend: 2, is_all: 2 }),
    [],
  )
  // Only the template and the chips are reloaded here, since `useOffers` listens to the same event
  // for its own rows.
  useAppEvent(AppEvents.UPDATE_PAGE, () => {
    template.reload()
    recommended.reload()
  })
  const { filter, change, bar, panel } = useServiceFilters()
  // Called even while the template names no offers, because hooks must run in the same order on
  // each render.
  const offers = useOffers(filter)

  const { type_id, classify_id } = filter.fields
  // `classify_id` may be one id or an array of them, and this makes an array of either. A chip is
  // marked only when a single id is chosen: 7 or [7] marks chip 7, while [7, 9] marks none.
  const chosen = [classify_id].flat()
  // If the template names several offers parts, the last one counts. While it is loading, or when
  // it has none, this is undefined and no list is shown.
  const offered = template.data.findLast(({ component_id }) => int(component_id) === Part.offers)

  const collections = <Collections parts={template.data} />
  // The tab ids are turned into numbers because `useOffers` compares the kind strictly and looks
  // it up in a Map: a text '2' would match neither. Chips are left out below two, where there
  // would be nothing to choose between.
  const choices = offered && (
    <View style={styles.choices}>
      <TopTabList
        TopTabList={listOf(offered.component_info).map(({ id, nav }) => ({ type_id: int(id), type_name: nav }))}
        activeIndex={type_id}
        handleClick={(kind) => change({ type_id: kind })}
      />
      {bar}
      {recommended.data.length > 1 && (
        <View style={styles.chips}>
          <Strip>
            {recommended.data.map(({ id, classify_name }) => (
              <Chip
                key={id}
                role="radio"
                label={classify_name}
                isChosen={chosen.length === 1 && isSame(chosen[0], id)}
                onPress={() => change({ classify_id: id })}
              />
            ))}
          </Strip>
        </View>
      )}
    </View>
  )

  // The template's own loading state shows only in the branch without offers, which is also where
  // the first load begins. The ground comes first so that the rest is drawn over it.
  return (
    <View style={CommonStyles.greyContainer}>
      <PageGround picture="/ReachHome/common/homebg.png" height={440} />
      <LocationRow />
      {choices ? (
        <PagedList {...offers} ListHeaderComponent={collections} bar={choices} />
      ) : (
        <Page {...template} isClear skeleton={<IndexPlaceholder isOpenPlatform />}>
          {template.data.length ? collections : <EmptyView style={styles.empty} />}
        </Page>
      )}
      {panel}
    </View>
  )
}

/**
 * The region picker gets `reloadRegion`, which renews only the name shown here; the rows are
 * renewed through `UPDATE_PAGE`.
 */
function LocationRow() {
  const { region, reloadRegion } = useRegion()
  return (
    <View style={[styles.location, { paddingTop: useStatusBarHeight() + SH(14) }]}>
      <PictureButton
        label="返回"
        picture="/common/backWhite.png"
        width={20}
        height={36}
        onPress={NavigationService.goBack}
      />
      <Pressable
        role="button"
        hitSlop={SW(14)}
        style={styles.region}
        onPress={() => NavigationService.navigate('SelectPlatform', { onRefresh: reloadRegion })}
      >
        <Text numberOfLines={1} style={[look.cardTitle, styles.city]}>
          {region}
        </Text>
        <Icon picture="/ReachHome/common/selectDown.png" width={24} height={14} />
      </Pressable>
      <SearchLink
        placeholder={t('searchShortPlaceholder')}
        picture="/ReachHome/common/searchHome.png"
        onPress={openSearch}
      />
    </View>
  )
}

/**
 * Keeps the order of the template and skips parts of other kinds, the offers among them, as well
 * as collections without buttons. Large ones have 4 columns of 120, the others 5 of 96, so the
 * pictures of a full row take 480 either way. The key is the place, as one `component_id` may
 * occur more than once.
 */
const Collections = ({ parts }: { parts: ReachHomeComponent[] }) => (
  <View style={styles.parts}>
    {parts.map(({ component_id, component_info }, place) => {
      const buttons = listOf(component_info)
      const isLarge = int(component_id) === Part.largeCollections
      if (!buttons.length || !(isLarge || int(component_id) === Part.collections)) return null
      return (
        <View key={place} style={styles.panel}>
          <NavGrid
            navList={buttons}
            column={isLarge ? 4 : 5}
            side={isLarge ? 120 : 96}
            onPress={({ button_name, detail_id }) =>
              NavigationService.navigate('ReachHomeClassifyNeedList', { title: button_name, id: detail_id })
            }
          />
        </View>
      )
    })}
  </View>
)

/**
 * `region` has a greatest width and `city` may shrink within it, so a long name is cut and the
 * arrow beside it stays visible.
 */
const styles = StyleSheet.create({
  location: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(22),
    paddingBottom: SH(14),
    paddingHorizontal: SW(30),
  },
  region: { flexDirection: 'row', alignItems: 'center', gap: SW(8), maxWidth: SW(220), height: SW(64) },
  city: { flexShrink: 1, color: color.white },
  parts: { gap: SW(15), paddingVertical: SW(15) },
  panel: {
    marginHorizontal: SW(30),
    paddingVertical: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  choices: { backgroundColor: color.white },
  empty: { marginTop: SH(160) }, // below the coloured ground
  chips: { paddingHorizontal: SW(30), paddingBottom: SW(20) },
})
