import { lazy, Suspense, useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import { isAdvert, rowsOf } from '@/hooks/rows'
import { hasLeftLogin, useOnReturn } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isRecord } from '@/utils/values'
import { TopTabList } from '../bars/tabs'
import { Text } from '../basics/Text'
import { useOpenLayout } from '../cards/listing'
import { AdvertItem, type Advert } from '../media/AdvertItem'
import { Ground, Icon } from '../media/Picture'
import { modularLines, ModularTabKind } from './modularLines'

// The cards of five lines are too much for the start, and a region's own platform never shows them.
const ModularCard = lazy(() => import('./ModularCard'))

export interface ModularTabEntry {
  /** A `ModularTabKind`. */
  type_id: number
  type_name: string
  /** Without pictures it has no tab on the open platforms. */
  image?: string
  image_selected?: string
}

export interface ModularTabsHandle {
  /** Goes back to the first tab and loads it anew. */
  ajaxSending(): void
}

interface Props {
  list: ModularTabEntry[]
  isHome?: boolean
  ref?: Ref<ModularTabsHandle>
}

interface Shown {
  kind: number
  entries?: Advert[]
}

/** A feed drops the block when it is scrolled far away. Drawn again with the same tabs, it is as it was left. */
const leftAt = new WeakMap<ModularTabEntry[], Shown>()

/** The first entries of one service line at a time. A region's own platform shows only the adverts among them. */
export function HomeModularTabs({ list, isHome, ref }: Props) {
  const isOpen = useOpenLayout(isHome)
  const [shown, setShown] = useState<Shown>(leftAt.get(list) ?? { kind: ModularTabKind.professional })
  useEffect(() => void leftAt.set(list, shown), [list, shown])
  const { kind, entries } = shown
  const latest = useRef<unknown>(undefined)

  // A tab becomes the active one together with its entries, and only the latest request counts.
  function show(wanted: number) {
    const line = modularLines[wanted]
    if (!line) return
    const request = answerOf(line.load())
    latest.current = request
    void request.then((answer) => {
      if (latest.current !== request) return
      if (answer?.code === 200) setShown({ kind: wanted, entries: rowsOf(answer).filter(isRecord) })
      else setShown((before) => ({ entries: [], ...before }))
    })
  }
  const ajaxSending = () => void show(list[0]?.type_id)
  useImperativeHandle(ref, () => ({ ajaxSending }))
  const begin = useEffectEvent(() => entries?.length || ajaxSending())
  useEffect(() => void begin(), [])
  useOnReturn(() => isOpen && !hasLeftLogin() && show(kind)) // what was opened may be gone, or cheaper

  const isWaiting = !entries && list.length > 0
  if (!isOpen)
    return (
      <View>
        {list.length > 0 && <TopTabList TopTabList={list} activeIndex={kind} handleClick={show} />}
        {isWaiting && <View style={styles.advertToCome} />}
        {entries?.map(
          (entry, i) => isAdvert(entry) && <AdvertItem key={i} advertiseItem={entry} style={styles.advert} />,
        )}
      </View>
    )

  return (
    <View style={styles.block}>
      <View role="tablist" style={styles.header}>
        <Ground picture="/home/News/columnsTop@2x.png" />
        {list.map(
          ({ type_id, type_name, image, image_selected }) =>
            !!image && (
              <Pressable
                key={type_id}
                role="tab"
                aria-label={type_name}
                aria-selected={type_id === kind}
                style={styles.tab}
                onPress={() => show(type_id)}
              >
                <Icon picture={type_id === kind ? image_selected : image} width={150} height={44} />
              </Pressable>
            ),
        )}
      </View>
      {isWaiting && [0, 1, 2, 3, 4].map((i) => <View key={i} style={[styles.panel, styles.cardToCome]} />)}
      {entries?.map((entry, i) =>
        isAdvert(entry) ? (
          <AdvertItem key={i} advertiseItem={entry} style={styles.flush} />
        ) : (
          <View key={i} style={styles.panel}>
            <Suspense fallback={<View style={styles.cardToCome} />}>
              <ModularCard kind={kind} record={entry} isHome />
            </Suspense>
          </View>
        ),
      )}
      <Pressable
        role="link"
        hitSlop={SW(16)}
        style={styles.more}
        onPress={() => list.length > 0 && modularLines[kind]?.openAll()}
      >
        <Text style={[look.secondary, styles.moreText]}>查看更多</Text>
        <Icon picture="/home/News/rightOrange@2x.png" width={14} height={24} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  advert: { marginTop: SW(16) },
  advertToCome: {
    alignSelf: 'center',
    width: SW(690),
    height: SW(160),
    marginTop: SW(16),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
  },
  block: { alignSelf: 'center', width: SW(690), gap: SW(16), marginTop: SW(20) },
  header: { flexDirection: 'row', height: SW(96), borderRadius: SW(16), overflow: 'hidden' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: { borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  cardToCome: { height: SW(210) },
  flush: { marginTop: 0 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SW(10), height: SW(56) },
  moreText: { color: color.orange },
})
