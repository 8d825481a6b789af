import { createRef, useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { PULL_TIME } from '../../hooks/rows'
import { ButtonTexts } from '../../store/ButtonTexts'
import { useAppState } from '../../store/useAppState'
import { SW } from '../../utils/ScreenUtils'
import { isRecord } from '../../utils/values'
import { Guard } from '../basics/Guard'
import { PagedList } from '../lists/PagedList'
import { rowsOfBlock } from './blocks'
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
    () =>
      componentList.flatMap((block, place) =>
        (isRecord(block) ? rowsOfBlock(block, isOpenPlatform, tabs) : []).map((row, index, { length }) => ({
          key: `${place} ${block.component_id} ${index}`,
          view: (
            <Guard retryOn={block}>
              <View style={index === length - 1 && (isOpenPlatform ? styles.narrowGap : styles.gap)}>{row}</View>
            </Guard>
          ),
        })),
      ),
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

  return (
    <PagedList
      groupList={rows}
      keyOf={({ key }) => key}
      renderList={({ item }) => item.view}
      // Its rows are tall and rich: five fill the screen, and more than one at a time would make scrolling stutter.
      initialNumToRender={5}
      maxToRenderPerBatch={1}
      hideBottomTip={isOpenPlatform}
      onRefreshTime={PULL_TIME}
      _onRefresh={refresh}
    />
  )
}

const styles = StyleSheet.create({
  gap: { paddingBottom: SW(28) },
  narrowGap: { paddingBottom: SW(20) },
})
