/* eslint-disable react/jsx-key -- The feed's list keys these rows. */
import type { ReactElement, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { SW } from '@/utils/ScreenUtils'
import { isOne, listOf } from '@/utils/values'
import { AdvertBlock } from '../cards/AdvertBlock'
import { LinkedPhoto } from '../media/LinkedPhoto'
import { DeliveryMenStrip } from './DeliveryMenStrip'
import { goodsRows } from './goodsRows'
import { HomeComponentKind as Kind, type HomeComponent } from './HomeComponent'
import { HomeModularTabs, type ModularTabsHandle } from './HomeModularTabs'
import { openTabsOf } from './modularTabs'
import { newsRows } from './newsRows'
import { SaleAndLive } from './SaleAndLive'

/** A long block is many rows, so that it is drawn bit by bit as it comes near. */
export function rowsOfBlock(
  block: HomeComponent,
  isOpenPlatform: boolean,
  tabs: Ref<ModularTabsHandle>,
): ReactElement[] {
  // The cases compare strictly, so `component_id` must already be a number; the feed converts it
  // beforehand. Each case returns an array of rows, and an empty one means that the block leaves
  // nothing on the page.
  switch (block.component_id) {
    // Without either flag the panel would be an empty row, so none is made.
    case Kind.saleAndLive:
      return isOne(block.info?.time_limit_status) || isOne(block.info?.live_status) ? [<SaleAndLive {...block} />] : []
    // The ref lets the feed reload the tabs on a pull. `HomeModularTabs` remembers its state by
    // the identity of the list it gets, so a new array begins anew.
    case Kind.tabs:
      return [<HomeModularTabs ref={tabs} list={openTabsOf(block.info)} isHome />]
    case Kind.goodsWithAdverts:
    case Kind.goods:
      return goodsRows(block, isOpenPlatform)
    // The single advert lies in `info`, not in `list`, and is wrapped to fit the block that takes
    // several.
    case Kind.advert:
      return block.info ? [<AdvertBlock type={1} list={[block.info]} />] : []
    // Both kinds use one component and differ only in the number passed as `type`, 2 for pairs and
    // 3 for threes.
    case Kind.advertPairs:
    case Kind.advertThrees:
      return [<AdvertBlock type={block.component_id === Kind.advertPairs ? 2 : 3} list={block.list} />]
    case Kind.news:
      return newsRows(block, isOpenPlatform)
    case Kind.smallPictures:
    case Kind.widePictures: {
      // Only wide pictures on the open platform are 120 high. Wide ones elsewhere and small ones
      // everywhere are 100.
      const height = SW(block.component_id === Kind.widePictures && isOpenPlatform ? 120 : 100)
      return [
        <View style={styles.pictures}>
          {listOf(block.list).map((entry, index) => (
            <LinkedPhoto
              key={index}
              link={entry}
              uri={entry?.cover_pic}
              style={[block.component_id === Kind.widePictures ? styles.wide : styles.small, { height }]}
            />
          ))}
        </View>,
      ]
    }
    // `deliver_list` occurs twice: the outer one is an object with the status, the inner one holds
    // the people. The strip appears only if the status is one, even when people are listed.
    case Kind.deliveryMen:
      return isOne(block.deliver_list?.deliver_man_status)
        ? [
            <View style={isOpenPlatform && styles.card}>
              <DeliveryMenStrip list={listOf(block.deliver_list?.deliver_list)} />
            </View>,
          ]
        : []
    // A kind that is not handled here gives no rows, so an unknown number from the server leaves
    // the rest of the page intact.
    default:
      return []
  }
}

/**
 * Two wide pictures with their gap need 340 + 14 + 340 = 694 units, and three small ones 3 × 220 +
 * 2 × 14 = 688. `flexShrink` narrows them where the row offers less, so they do not overflow.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', justifyContent: 'space-between', gap: SW(14), marginHorizontal: SW(30) },
  card: { marginHorizontal: SW(30), borderRadius: SW(16), overflow: 'hidden' },
  small: { flexShrink: 1, width: SW(220) },
  wide: { flexShrink: 1, width: SW(340) },
})
