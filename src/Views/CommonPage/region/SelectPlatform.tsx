/*
 * Moves the user to another regional platform: the one of the district they are in, or one picked
 * from an indexed list. Both ways first check whether that platform is already in force, in which
 * case the screen just closes. Otherwise `changePlatfrom` tells the server, and `mustChange` then
 * stores the platform, informs the caller and the rest of the app, and closes the screen.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { Text } from '@/components/basics/Text'
import { IndexedList, type Group } from '@/components/lists/IndexedList'
import { Icon } from '@/components/media/Picture'
import { usePosition } from '@/components/place/usePosition'
import { useAction } from '@/hooks/useAction'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { alert, toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { keepAsker } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { setPlatform, storedRegion, type Platform, type RegionalPlatform } from '@/store/setPlatform'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { Storage } from '@/utils/Storage'
import { int, type Id } from '@/utils/values'

type RegionGroup = Group<RegionalPlatform>

/**
 * Equal numbers for different fields: this one is compared with `is_has_id`, the next with
 * `is_open`.
 */
const NO_PLATFORM = 2
const LINE_CLOSED = 2

/** The user chooses the platform that serves them: that of the phone's place, or one from the list. */
export default function SelectPlatform({ onRefresh }: { onRefresh?(): void }) {
  const { city, district } = useAppState(({ EventReducer }) => EventReducer.addressInfo)
  // A ref, not state: `search` sets it and reloads in the same breath, and the loader must read
  // the new word without waiting for a render.
  const keyWords = useRef('')
  // True while the search bar has the focus; the list is taken away for that time.
  const [showSearch, setShowSearch] = useState(false)
  // A search is a reload, so that one that fails leaves the groups as they were.
  const groups = useRows(() => CommonApi.getPlatfromList<RegionGroup[]>({ keywords: keyWords.current }), [])
  const locate = usePosition()
  const act = useAction()
  const { close, isOnTop } = useScreen()

  const search = (text: string) => {
    keyWords.current = text
    groups.reload()
  }

  // `setPlatform` comes before `onRefresh` and the events, because those who reload on them need
  // the new platform.
  const mustChange = (platform: Platform) => {
    toast(`已切换至${platform.region_name}`)
    setPlatform(platform)
    onRefresh?.()
    emitEvent(AppEvents.UPDATE_PAGE)
    emitEvent(AppEvents.CLOSE_ADVERTISE)
    close()
  }

  const chooseLocated = () =>
    act(async () => {
      const found = await CommonApi.getSelectPlatformId<(Platform & { is_has_id?: Id }) | null>({
        city_name: city,
        region_name: district,
      })
      // An answer that failed goes back to `act` as it is, here and after the change below.
      if (found.code !== 200) return found
      // The district's name replaces whatever name the server sent, so the comparison in
      // `isInForce` and the toast both use it. Empty data stays falsy and ends in the toast about
      // an unserved region.
      const platform = found.data && { ...found.data, region_name: district }
      if (platform && (await keepAsker(isInForce(platform)))) return close()
      if (!platform || int(platform.is_has_id) === NO_PLATFORM)
        return toast('很抱歉，本区域还没有开通服务，请切换其他区域使用！')
      // Reached only with a platform that exists and is not yet in force. The screen closes if the
      // code is 200 and stays open otherwise.
      const changed = await CommonApi.changePlatfrom({ platform_id: platform.id })
      return changed.code === 200 ? mustChange(platform) : changed
    })

  // A row calls its id `platform_id`, while `isInForce` and `setPlatform` take a `Platform` with
  // `id`, hence the renaming.
  const chooseRow = ({ platform_id, ...names }: RegionalPlatform) => {
    const platform = { ...names, id: platform_id }
    act(
      async () => {
        // The two lookups don't depend on each other and run side by side. `jump_id` is undefined
        // if no link was stored or reading it failed.
        const [isSame, jump_id] = await keepAsker(Promise.all([isInForce(platform), lastLine()]))
        return isSame ? close() : CommonApi.changePlatfrom<{ is_open?: Id } | null>({ platform_id, jump_id })
      },
      ({ data }) => {
        // Only an explicit 2 counts as closed: an answer without data or without `is_open` still
        // changes the platform. For a closed line the app keeps its platform, and the alert offers
        // the way home if this screen is still in front.
        if (int(data?.is_open) !== LINE_CLOSED) return mustChange(platform)
        if (isOnTop())
          alert('温馨提示', '当前平台未开通此功能', [{ text: '返回首页', onPress: NavigationService.popToTop }])
      },
    )
  }

  // Without a known district there is nothing to look up, so the same button locates the phone
  // instead.
  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={search} onFocus={() => setShowSearch(true)} onBlur={() => setShowSearch(false)} />
      {!showSearch && (
        <IndexedList
          {...groups}
          header={<Located label={district || '重新定位'} onPress={district ? chooseLocated : () => void locate()} />}
          labelOf={({ region_name }) => region_name}
          onChoose={chooseRow}
        />
      )}
    </View>
  )
}

/**
 * Name and id must both agree. Ids are compared as text, so 12 and '12' are the same. The check
 * for `undefined` is needed because two missing ids would otherwise both read 'undefined' and
 * match.
 */
async function isInForce({ id, region_name }: Platform) {
  const current = AppStore.getState().LoginReducer.appUserInfo?.present_platform_id
  return (await storedRegion()) === region_name && current !== undefined && String(current) === String(id)
}

/** The link by which the user came into the line that they are in. */
const lastLine = () => Storage.load<Id>('HomeModule').catch(() => undefined)

const Located = ({ label, onPress }: { label: string; onPress(): void }) => (
  <View style={styles.located}>
    <Text style={look.hint}>你所在的地区</Text>
    <Pressable role="button" testID="located" hitSlop={SH(14)} style={styles.place} onPress={() => onPress()}>
      <Icon picture="/home/address.png" width={30} />
      <Text style={look.body}>{label}</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  located: { alignItems: 'flex-start', gap: SH(20), padding: SW(30) },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(10),
    minHeight: SH(64),
    paddingHorizontal: SW(26),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
})
