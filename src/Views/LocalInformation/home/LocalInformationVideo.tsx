/*
 * Shows a paged list of videos under a search bar and a bar of sorts. Both bars write into one
 * `filter`, whose fields go out with the request for each page, so words and sort apply together.
 * A change made on a card goes back into the list through `patchRow`.
 */
import { View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { ImgContent } from '@/components/basics/Placeholders'
import { PagedList } from '@/components/lists/PagedList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles } from '@/styles'
import type { NewsVideo } from '../components/NewsVideo'
import { VideoItem } from '../components/VideoItem'

/** What `type_id` sorts them by. */
const SORTS = ['默认', '最新', '最热', '推荐'].map((type_name, type_id) => ({ type_id, type_name }))

/** The line's videos, which can be searched. */
export default function LocalInformationVideo() {
  // The sort starts at 0, the first of `SORTS`, whose `type_id` is the place in the array: 2 is
  // '最热'. Reordering the names would change what each one asks for.
  const [filter, change] = useFilter({ type_id: 0, keywords: '' })
  const videos = usePagedList(
    (page, limit) => LocalInformationApi.videoList<NewsVideo[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'video_id' },
  )
  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={(keywords) => change({ keywords })} />
      <PagedList
        {...videos}
        maxToRenderPerBatch={2}
        bar={
          <TopTabList
            TopTabList={SORTS}
            activeIndex={filter.fields.type_id}
            handleClick={(type_id) => change({ type_id })}
          />
        }
        skeleton={<ImgContent width={690} height={376} radius={12} left={30} />}
        renderList={({ item }) => <VideoItem videoInfo={item} patch={(change) => videos.patchRow(item, change)} />}
      />
    </View>
  )
}
