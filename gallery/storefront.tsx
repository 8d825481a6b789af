/*
 * Draws the storefront's row of shortcuts, which toast the id they hand over, and its tab bar,
 * whose selection is kept here.
 */
import { useState } from 'react'
import { toast } from '@/platform/overlays'
import { StorefrontNavRow as NavRow } from '@/Views/LocalECommerce/home/components/StorefrontNavRow'
import { StorefrontTabBar as TabBar } from '@/Views/LocalECommerce/home/components/StorefrontTabBar'

const navList = ['生鲜', '粮油', '家居', '母婴', '本地特产礼盒'].map((title, id) => ({
  id,
  title,
  imgUrl: '/LocalECommerce/user/marketSelect.png',
}))

export const StorefrontNavRow = () => <NavRow navList={navList} jumpToPage={(id) => toast(`jumpToPage ${id}`)} />

export function StorefrontTabBar() {
  // Passed as jumpPage, `select` redraws the bar with the id it receives.
  const [selectedId, select] = useState(0)
  return <TabBar selectedId={selectedId} jumpPage={select} />
}
