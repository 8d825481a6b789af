import { createRef, useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { PULL_TIME } from '../../hooks/rows'
import { ButtonTexts } from '../../store/ButtonTexts'
import { useAppState } from '../../store/useAppState'
import { AllLoaded, PagedList } from '../lists/PagedList'
import { rowsOfBlock } from './blocks'
import { feedRows } from './feedRows'
import type { HomeComponent } from './HomeComponent'
import type { ModularTabsHandle } from './HomeModularTabs'

export type FeedHandle = ModularTabsHandle

interface Props {
  ref?: Ref<FeedHandle>
  componentList: HomeComponent[]
  onRefresh?(): void
}

/** A page whose blocks the server composes. */
export function HomeComponentFeed({ ref, componentList, onRefresh }: Props) {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  const [tabs] = useState(() => createRef<FeedHandle>())
  const ajaxSending = () => tabs.current?.ajaxSending()
  useImperativeHandle(ref, () => ({ ajaxSending }))

  // Made once for a list, so that a host that is drawn again draws none of them.
  const rows = useMemo(() => {
    const rows = feedRows(componentList, (block) => rowsOfBlock(block, isOpenPlatform, tabs), isOpenPlatform)
    // The list's own end would stand below the first row until the others are drawn.
    if (rows.groupList.length && !isOpenPlatform) rows.groupList.push({ key: 'end', view: <AllLoaded /> })
    return rows
  }, [componentList, isOpenPlatform, tabs])

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])
  const refresh = () => {
    clearTimeout(pause.current)
    pause.current = setTimeout(() => {
      ajaxSending()
      onRefresh?.()
    }, PULL_TIME)
  }

  return <PagedList {...rows} hideBottomTip onRefreshTime={PULL_TIME} _onRefresh={refresh} />
}
