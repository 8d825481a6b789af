/*
 * Gathers the sample components of the neighbouring modules in one table and renders them under
 * their names, either the whole table or the one named after the # in the address. Rendering waits
 * until the stored login has been read. The list is keyed by user token and platform state, so a
 * change of either remounts the widgets, while the popup layer, navigator and user switch stand
 * outside that key and live on.
 */
import { useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { PopupLayer } from '@/app/PopupLayer'
import Root from '@/app/Root'
import { Text } from '@/components/basics/Text'
import { OverlayLayer } from '@/components/dialogs/Overlay'
import { links } from '@/platform/links'
import { showFirstRow } from '@/router/firstRow'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import * as account from './account'
import * as addresses from './addresses'
import * as agreements from './agreements'
import * as bars from './bars'
import * as basics from './basics'
import * as cards from './cards'
import * as carousels from './carousels'
import * as chat from './chat'
import * as choices from './choices'
import * as circle from './circle'
import * as comments from './comments'
import * as dialogs from './dialogs'
import * as feed from './feed'
import * as fields from './fields'
import * as formPage from './formPage'
import { Forms, FormsLink } from './Forms'
import * as home from './home'
import * as goods from './goods'
import * as homes from './homes'
import * as houses from './houses'
import * as jumps from './jumps'
import * as lines from './lines'
import * as listings from './listings'
import * as lists from './lists'
import * as lottery from './lottery'
import * as maps from './maps'
import { Navigator } from './Navigator'
import * as news from './news'
import * as orderPages from './orderPages'
import * as orders from './orders'
import * as payment from './payment'
import * as pickers from './pickers'
import * as places from './places'
import * as posters from './posters'
import * as purchase from './purchase'
import * as share from './share'
import * as shops from './shops'
import * as storefront from './storefront'
import * as uploads from './uploads'
import { UserSwitch } from './UserSwitch'
import * as videos from './videos'

/**
 * An export's name becomes its heading and its address, so a new export in one of these modules
 * appears without being registered. If two modules export the same name, the later spread silently
 * replaces the earlier. Whatever they export at run time is rendered, so it has to be a component.
 */
const widgets: Record<string, ComponentType> = {
  ...lines,
  ...basics,
  ...lists,
  ...bars,
  ...homes,
  ...feed,
  ...home,
  ...storefront,
  ...goods,
  ...purchase,
  ...listings,
  ...cards,
  ...houses,
  ...shops,
  ...circle,
  ...news,
  ...comments,
  ...chat,
  ...videos,
  ...carousels,
  ...fields,
  ...addresses,
  ...choices,
  ...pickers,
  ...formPage,
  ...uploads,
  ...dialogs,
  ...account,
  ...agreements,
  ...orders,
  ...orderPages,
  ...payment,
  ...lottery,
  ...places,
  ...posters,
  ...jumps,
  ...maps,
  ...share,
  FormsLink,
}

showFirstRow() // nothing here waits for the home

/**
 * "/#MessageBell" gives "MessageBell", and a link without # gives ''. Decoding lets names outside
 * ASCII match; a malformed percent sequence makes it throw.
 */
const nameIn = (link: string) => decodeURIComponent(link.split('#')[1] ?? '')

/** Every shared widget in its states. "/#PagedList" shows that one alone. */
export default function Gallery() {
  const [one, setOne] = useState(nameIn(location.href))
  // Follows links that arrive while the page is open. What onLink returns becomes the effect's
  // cleanup.
  useEffect(() => links.onLink((link) => setOne(nameIn(link))), [])
  const isReading = useAppState(({ LoginReducer }) => LoginReducer.readStorageStatus)
  // Undefined while nobody is signed in.
  const token = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_token)
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  // Has to come after the hooks, which React needs in the same order on each render. Without the
  // wait, widgets would mount as signed out and mount again once the token is read.
  if (isReading) return null

  // Forms brings its own stack, so it and the Navigator are never mounted together.
  const hasStack = one === 'Forms'
  // An empty name lets the whole table through. Otherwise the match is exact, case included, and
  // an unknown name leaves the list empty.
  const shown = Object.entries(widgets).filter(([name]) => !one || name === one)
  // Signed out on a platform that is not open, the key reads "undefined false"; signing in changes
  // it and discards the widgets' local state.
  return (
    <Root>
      <View key={`${token} ${isOpenPlatform}`} style={styles.page}>
        {hasStack && <Forms />}
        {shown.map(([name, Widget]) => (
          <View key={name} style={styles.widget}>
            <Text role="heading" style={[look.hint, styles.name]}>
              {name}
            </Text>
            <Widget />
          </View>
        ))}
      </View>
      <OverlayLayer value="popup">
        <PopupLayer />
      </OverlayLayer>
      {!hasStack && <Navigator />}
      <UserSwitch token={token} isOpenPlatform={isOpenPlatform} />
    </Root>
  )
}

/**
 * The page has a bounded height, so flexShrink 0 keeps widgets at their full height and lets the
 * page overflow and scroll instead of squeezing them.
 */
const styles = StyleSheet.create({
  // Not a ScrollView, which may hold no lists.
  page: { flex: 1, overflow: 'scroll', backgroundColor: color.inputBackground },
  widget: { flexShrink: 0, marginBottom: SH(40) },
  name: { padding: SW(30), paddingBottom: SH(12) },
})
