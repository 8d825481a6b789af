/*
 * Shows what the user has collected, with articles and releases under a tab each. Each kind has a
 * paged list of its own, and the tab chooses which of them `KeptNewsList` gets.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { TopTabList } from '@/components/bars/tabs'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { ContentKind } from '../codes'
import { keptNews, KeptNewsList, type KeptNews } from './components/KeptNews'

/** In the order of `ContentKind`. */
const TABS = [
  { type_id: ContentKind.news, type_name: t('informationDetial') },
  { type_id: ContentKind.release, type_name: t('authoritativeRelease') },
]

export default function MyCollection() {
  // Also the `collect_type` sent when an item is let go, and the `key` of the list. A new key
  // mounts `KeptNewsList` afresh, so the state of its swipes isn't carried from one tab into the
  // other.
  const [kind, setKind] = useState<number>(ContentKind.news)
  // Both load at once, so that the other tab is there when it is pressed.
  const news = useCollection(ContentKind.news)
  const releases = useCollection(ContentKind.release)
  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={TABS} activeIndex={kind} handleClick={setKind} />
      <KeptNewsList
        key={kind}
        kind={kind}
        news={kind === ContentKind.news ? news : releases}
        letGo={(id) => LocalInformationApi.cancelcollect({ collect_type: kind, id })}
      />
    </View>
  )
}

const useCollection = (type: number) =>
  usePagedList((page, limit) => LocalInformationApi.myCollectList<KeptNews[]>({ type, page, limit }), [type], keptNews)
