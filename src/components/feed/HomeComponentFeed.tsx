/* eslint-disable react/jsx-key -- The feed's list keys its rows. */
import {
  createRef,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react'
import { lateCode } from '@/hooks/lateCode'
import { PULL_TIME } from '@/hooks/rows'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { int, listOf } from '@/utils/values'
import { AllLoaded, PagedList } from '../lists/PagedList'
import { BannerSwiper } from '../media/BannerSwiper'
import { feedRows } from './feedRows'
import { HomeComponentKind as Kind, type HomeComponent } from './HomeComponent'
import type { ModularTabsHandle } from './HomeModularTabs'
import { NavGrid } from './NavGrid'
import { NoticeBar } from './NoticeBar'

export type FeedHandle = ModularTabsHandle

interface Props {
  ref?: Ref<FeedHandle>
  componentList: HomeComponent[]
  onRefresh?(): void
}

/** A page whose blocks the server composes. */
export function HomeComponentFeed({ ref, componentList, onRefresh }: Props) {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  const { code, hasFailed, retry } = useOtherBlocks()
  const [tabs] = useState(() => createRef<FeedHandle>())
  const ajaxSending = () => tabs.current?.ajaxSending()
  useImperativeHandle(ref, () => ({ ajaxSending }))

  // Made once for a list, so that a host that is drawn again draws none of them.
  const rows = useMemo(() => {
    const blocks = componentList.map((block) => ({ ...block, component_id: int(block?.component_id) }) as HomeComponent)
    const others = blocks.findIndex((block) => !firstRows(block))
    const shown = code || others < 0 ? blocks : blocks.slice(0, others)
    const rowsOf = (block: HomeComponent) => firstRows(block) ?? code?.rowsOfBlock(block, isOpenPlatform, tabs) ?? []
    const rows = feedRows(shown, rowsOf, isOpenPlatform)
    // The list's own end would stand below the first row until the others are drawn.
    if (code && rows.groupList.length && !isOpenPlatform) rows.groupList.push({ key: 'end', view: <AllLoaded /> })
    return rows
  }, [componentList, code, isOpenPlatform, tabs])

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])
  const refresh = () => {
    clearTimeout(pause.current)
    pause.current = setTimeout(() => {
      ajaxSending()
      onRefresh?.()
    }, PULL_TIME)
  }

  const state = hasFailed ? 'failed' : code ? 'ready' : 'waiting'
  return <PagedList {...rows} {...{ state, retry }} hideBottomTip onRefreshTime={PULL_TIME} _onRefresh={refresh} />
}

/** Of all other blocks. It is asked for once the first rows are painted and their pictures have had their turn. */
const useOtherBlocks = lateCode(async () => {
  await new Promise<unknown>((resolve) => requestAnimationFrame(() => setTimeout(resolve, 30)))
  return import('./blocks')
})

/** Of the blocks that feeds begin with. */
function firstRows(block: HomeComponent): ReactElement[] | undefined {
  switch (block.component_id) {
    case Kind.banners:
      return listOf(block.list).length ? [<BannerSwiper swiperList={block.list} />] : []
    case Kind.navigation:
      return [<NavGrid navList={listOf(block.list)} />]
    case Kind.headlines:
      return [<NoticeBar broadcastList={listOf(block.list)} />]
  }
}
