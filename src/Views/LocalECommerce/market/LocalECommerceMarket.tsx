import { useState } from 'react'
import { GoodsApi } from '@/api/GoodsApi'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { PageHeader } from '@/components/bars/PageHeader'
import { SortHeader } from '@/components/bars/SortHeader'
import { TopTabList } from '@/components/bars/tabs'
import { openShop } from '@/components/cards/openShop'
import { ShopCard, ShopPlaceholder, type ShopRow } from '@/components/cards/ShopCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { positionNow, useHasPosition } from '@/components/place/position'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents } from '@/utils/AppEvents'
import type { Id } from '@/utils/values'
import { SHOP_KINDS, ShopEntryKind } from '../codes'
import { ShopClassifyPicker } from '@/components/pickers/ShopClassRow'

const HEADINGS = ['综合', '评分', '距离', '分类'] as const
type Heading = (typeof HEADINGS)[number]

const Order = { scoreDown: 1, scoreUp: 2, distance: 3 }
const Arrow = { none: 0, up: 1, down: 2 }
const ALL_CLASSES = { shop_classify_1: '' as Id, shop_classify_2: '' as Id }

interface Props {
  /** The `ShopEntryKind` to begin with. */
  goods_type?: Id
  /** As a page of another screen it draws its own title. */
  isShowTitle?: boolean
}

export default function LocalECommerceMarket({ goods_type = ShopEntryKind.tradeArea, isShowTitle }: Props) {
  const hasPosition = useHasPosition()
  const [filter, change] = useFilter({
    entry_type: goods_type,
    is_complex: 1,
    order: '' as Id,
    ...ALL_CLASSES,
  })
  const [marked, setMarked] = useState<Heading>('综合')
  const [arrow, setArrow] = useState(Arrow.none)
  const [isPicking, setPicking] = useState(false)
  const shops = usePagedList(
    (page, limit) => GoodsApi.getShopList<OrAdvert<ShopRow>[]>({ ...filter.fields, page, limit, ...positionNow() }),
    [filter],
    { id: 'shop_id' },
  )
  useAppEvent(AppEvents.UPDATE_PAGE, shops.restart)
  const isSwitching = filter.turn > 0 && shops.state === 'loading'

  function sortBy(heading: Heading) {
    if (isSwitching) return
    if (heading === '距离' && !hasPosition) return toast('请到应用管理中开启位置定位')
    setMarked(heading)
    if (heading === '分类') return setPicking(true)
    const isUp = arrow !== Arrow.up
    setArrow(heading !== '评分' ? Arrow.none : isUp ? Arrow.up : Arrow.down)
    const plain = { ...ALL_CLASSES, is_complex: 0 }
    if (heading === '综合') change({ ...plain, is_complex: 1 })
    else if (heading === '距离') change({ ...plain, order: Order.distance })
    else change({ ...plain, order: isUp ? Order.scoreUp : Order.scoreDown })
  }

  function narrow(shop_classify_1: Id, shop_classify_2: Id) {
    setPicking(false)
    setArrow(Arrow.none)
    change({ shop_classify_1, shop_classify_2, is_complex: 0 })
  }

  return (
    <>
      {isShowTitle && <PageHeader navTitle={t('market')} showLeftBtn type={2} />}
      <LocationHeader
        messageShow
        messageType={1}
        jumpSearchPage={() => NavigationService.navigate('SmSearch', { fromPage: 8 })}
      />
      <PagedList
        {...shops}
        ListHeaderComponent={
          <>
            <TopTabList
              TopTabList={SHOP_KINDS}
              activeIndex={filter.fields.entry_type}
              handleClick={(entry_type) => !isSwitching && change({ entry_type })}
            />
            <SortHeader
              list={HEADINGS.map((name) => ({
                name,
                isSelect: name === marked,
                sort: name === '评分' ? arrow : undefined,
              }))}
              handleClickTab={(position) => sortBy(HEADINGS[position])}
            />
          </>
        }
        skeleton={<ShopPlaceholder />}
        renderList={({ item }) => (
          <RowOrAdvert row={item}>
            <ShopCard shopInfo={item} jumpStore={openShop} />
          </RowOrAdvert>
        )}
      />
      {isPicking && <ShopClassifyPicker closeModal={() => setPicking(false)} handleSure={narrow} />}
    </>
  )
}
