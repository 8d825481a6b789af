/*
 * Lists a class's home services by distance-aware requests that are held back until a position is
 * known. While there is none the list shows as loading, and a dialog offers to locate again or
 * leaves the screen. Search words and the sort tab go into one filter, which useServices sends
 * with the page and the position.
 */
import { useState } from 'react'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { SearchBar } from '@/components/bars/SearchBar'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { PagedList } from '@/components/lists/PagedList'
import { useHasPosition } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { useScreen } from '@/hooks/useScreen'
import { AppEvents } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { useServices } from './useServices'

// The server knows each by its place.
const ORDERS = tabsOf('综合', '销量', '距离', '好评率')

/** The home services of a class near the user. Until the position is known there are none. */
export default function ReachHomeDomesticService({ classify_id, navTitle }: { classify_id?: Id; navTitle?: string }) {
  const { close } = useScreen()
  const locate = usePosition()
  const hasPosition = useHasPosition()
  // Hides the dialog while a search for the position runs. If that ends without a position,
  // hasPosition is still false and the dialog comes back.
  const [isLocating, setLocating] = useState(false)
  const locateAgain = async () => {
    setLocating(true)
    await locate()
    setLocating(false)
  }

  // The order is the index of the pressed tab in ORDERS, so 距离 sends 2. Moving a tab would change
  // what the server is asked for.
  const [filter, change] = useFilter({ order: 0, keywords: '' })
  const services = useServices((asked) => FamilyShopApi.getServiceList({ ...asked, classify_id }), filter, {
    when: hasPosition,
  })
  useAppEvent(AppEvents.REFRESH_ADDRESS, services.refresh)

  return (
    <>
      <PageHeader navTitle={navTitle} showLeftBtn type={2} />
      <SearchBar removeShadow searchTo={(keywords) => change({ keywords })} />
      <TopTabList TopTabList={ORDERS} activeIndex={filter.fields.order} handleClick={(order) => change({ order })} />
      <PagedList {...services} state={hasPosition ? services.state : 'loading'} />
      <ConfirmDialog
        modalVisible={!hasPosition && !isLocating}
        title="请检查您的GPS是否开启并重新定位！"
        sureText="重新定位"
        hideCancelBtn
        boxWidth={SW(600)}
        clickSure={locateAgain}
        clickCancel={close}
        backAction={close}
      />
    </>
  )
}
