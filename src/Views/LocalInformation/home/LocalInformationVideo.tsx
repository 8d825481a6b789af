import { useState } from 'react'
import { View } from 'react-native'
import { LocalInformationApi } from '../../../api/LocalInformationApi'
import { SearchBar } from '../../../components/bars/SearchBar'
import { TopTabRow } from '../../../components/bars/tabs'
import { ImgContent } from '../../../components/basics/Placeholders'
import { PagedList } from '../../../components/lists/PagedList'
import { usePagedList } from '../../../hooks/usePagedList'
import { CommonStyles } from '../../../styles'
import type { NewsVideo } from '../components/NewsVideo'
import { VideoItem } from '../components/VideoItem'

/** What `type_id` sorts them by. */
const SORTS = ['默认', '最新', '最热', '推荐'].map((type_name, type_id) => ({ type_id, type_name }))

/** The line's videos, which can be searched. */
export default function LocalInformationVideo() {
  const [type_id, sort] = useState(0)
  const [keywords, search] = useState('')
  const videos = usePagedList(
    (page, limit) => LocalInformationApi.videoList<NewsVideo[]>({ page, limit, type_id, keywords }),
    [type_id, keywords],
    { id: 'video_id' },
  )
  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={(text) => (text === keywords ? videos.restart() : search(text))} />
      <PagedList
        {...videos}
        maxToRenderPerBatch={2}
        bar={
          <TopTabRow
            layWay
            TopTabList={SORTS}
            activeIndex={type_id}
            handleClick={(pressed) => (pressed === type_id ? videos.restart() : sort(pressed))}
          />
        }
        skeleton={<ImgContent width={690} height={376} radius={12} left={30} />}
        renderList={({ item }) => <VideoItem videoInfo={item} patch={(change) => videos.patchRow(item, change)} />}
      />
    </View>
  )
}
