/*
 * Lists what the user has shared and lets them delete an entry by swiping it. `type` selects one
 * of two sets of functions, and from then on loading, deleting, drawing and opening a shop all go
 * through that set. The paged list is shared with the removal and the swipes, which know an entry
 * by its `log_id`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { GoodsCard, type Goods } from '@/components/cards/GoodsCard'
import { openHomeShop, openShop } from '@/components/cards/openShop'
import { ServiceGoodsCard, type HomeService } from '@/components/cards/ServiceGoodsCard'
import { ShopCard, ShopPlaceholder, type ShopRow } from '@/components/cards/ShopCard'
import { PagedList } from '@/components/lists/PagedList'
import { SwipeDeleteRow } from '@/components/lists/SwipeDeleteRow'
import { useSwipes } from '@/components/lists/useSwipes'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/** The shop's fields, or those of goods or a service. */
type Share = { log_id: Id; share_type: Id } & ShopRow & Goods & HomeService

/**
 * A `share_type`, not to be confused with the component's `type`, where the same number selects
 * the home services.
 */
const OF_SHOP = 2

/**
 * Has the same four members as `HOME_SERVICES`, so the component needs no further case for the
 * kind of share. A new member belongs in both.
 */
const SHOPPING = {
  list: ShopEntryApi.getShopUserShareList,
  remove: ShopEntryApi.delShopShare,
  openShop,
  // Called only for shares that aren't shops; those get the `ShopCard` in either set.
  draw: (goods: Share): ReactNode => (
    <GoodsCard goodInfo={goods} type={goods.activity_type} maxWidth={436} title="我的分享" />
  ),
} as const

const HOME_SERVICES = {
  list: FamilyEntryApi.getShareServiceList,
  remove: FamilyEntryApi.delShareService,
  openShop: openHomeShop,
  draw: (service: Share): ReactNode => <ServiceGoodsCard info={service} maxWidth={434} notShowDistance />,
} as const

/** What the user has shared of the shops, or with `type` 2 of the home services. */
export default function MyShareList({ type }: { type: Id }) {
  // Both sets are module constants, so `line` keeps its identity between renders and changes only
  // with `type`. That matters below, where it is a dependency of the list.
  const line = int(type) === 2 ? HOME_SERVICES : SHOPPING
  const shares = usePagedList((page, limit) => line.list<Share[]>({ page, limit }), [line], { id: 'log_id' })
  const remove = useRemoval(shares)
  // The `log_id` sent is that of the share, so the goods or the shop itself isn't what gets
  // deleted. The toast is handed over as a callback and not shown here directly.
  const { scrollEnabled, swipeOf } = useSwipes(shares.groupList, 'log_id', (share) =>
    remove(
      share,
      () => line.remove({ log_id: share.log_id }),
      () => toast('删除成功！'),
    ),
  )
  return (
    <PagedList
      {...shares}
      scrollEnabled={scrollEnabled}
      skeleton={<ShopPlaceholder />}
      renderList={({ item }) => (
        <SwipeDeleteRow
          btnType={1}
          rightBtnWidth={260}
          paddingLeftLength={50}
          backgroundColor={color.white}
          {...swipeOf(item)}
        >
          <View style={styles.row}>
            {int(item.share_type) === OF_SHOP ? (
              <ShopCard shopInfo={item} marginL={0} jumpStore={line.openShop} />
            ) : (
              line.draw(item)
            )}
          </View>
        </SwipeDeleteRow>
      )}
    />
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: SW(30) } })
