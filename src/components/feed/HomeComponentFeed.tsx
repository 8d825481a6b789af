import { createRef, useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { PULL_TIME } from '../../hooks/rows'
import { ButtonTexts } from '../../store/ButtonTexts'
import { useAppState } from '../../store/useAppState'
import { PagedList } from '../lists/PagedList'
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
  const rows = useMemo(
    () => feedRows(componentList, (block) => rowsOfBlock(block, isOpenPlatform, tabs), isOpenPlatform),
    [componentList, isOpenPlatform, tabs],
  )

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])
  const refresh = () => {
    clearTimeout(pause.current)
    pause.current = setTimeout(() => {
      ajaxSending()
      onRefresh?.()
    }, PULL_TIME)
  }

  return <PagedList {...rows} hideBottomTip={isOpenPlatform} onRefreshTime={PULL_TIME} _onRefresh={refresh} />
}
