/*
 * Shows one news video with the comments on it. The video's record is loaded by id, and the cover,
 * the count, the marks and the action bar all read that one record, while the comments are paged
 * by a list of their own. Pulling the list down therefore asks for both again. The action bar
 * gives way to the comment input for as long as that is shown.
 */
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { ImgContent, RemarkPlaceholder } from '@/components/basics/Placeholders'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { CommentCount } from '@/components/comments/CommentCount'
import { CommentInput } from '@/components/comments/CommentInput'
import { CommentItem } from '@/components/comments/CommentItem'
import { PagedList } from '@/components/lists/PagedList'
import { useCommentThread } from '@/hooks/useCommentThread'
import { useLoad } from '@/hooks/useLoad'
import { CommonStyles } from '@/styles'
import { TakedownModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { ContentKind } from '../codes'
import { shareNewsVideo, type NewsVideo } from '../components/NewsVideo'
import { useNewsMarks } from '../components/useNewsMarks'
import { VideoCover } from '../components/VideoCover'
import { InfoActionBar } from './components/InfoActionBar'
import { newsThread } from './newsThread'

/** What the server wants to hear with the comments on a video. */
const IS_INTERACTION = 1

/** A video of the news, with what people say of it. */
export default function VideoComment({ id }: { id: Id }) {
  const video = useLoad(() => LocalInformationApi.videoInfo<NewsVideo>({ video_id: id }), [id], { onReturn: true })
  // A video goes by the same kind as an article, here and in the thread below, so newsThread picks
  // the endpoints for news and not those for releases.
  const { like, collect } = useNewsMarks(video, id, ContentKind.news)
  // The thread also gets the record's reload, because the count above the comments is `review_num`
  // of the record and not the length of the list.
  const thread = useCommentThread(newsThread(id, ContentKind.news, IS_INTERACTION), [id], video.reload)

  function pull() {
    // The record holds the count and the marks, the list holds the comments. With only one of them
    // asked again, the two could disagree on the screen.
    video.reload()
    thread.list.restart()
  }

  // The hooks above have to stay before this return, since React needs them in the same order on
  // each render. `reload={pull}` stands after the spread so that it replaces the record's own
  // reload, and a retry restarts the comments too.
  if (video.state !== 'ready') return <Page {...video} reload={pull} skeleton={<Skeleton />} />

  // In the share call `video_id` comes after the spread, so the id of the route wins over whatever
  // the record carries.
  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...thread.list}
        _onRefresh={pull}
        hideEmptyCom={!isOne(video.data.is_review)}
        ListHeaderComponent={
          <View>
            <View style={styles.cover}>
              <VideoCover video={video.data} />
            </View>
            <CommentCount count={video.data.review_num} />
          </View>
        }
        renderList={({ item }) => <CommentItem commentItem={item} {...thread.item} />}
      />
      {!thread.input.inputShow && (
        <InfoActionBar
          info={video.data}
          source_page_title_login="视频详情"
          onWrite={thread.write}
          onComments={thread.write}
          onLike={like}
          onCollect={collect}
          onShare={() => shareNewsVideo({ ...video.data, video_id: id })}
        />
      )}
      <CommentInput {...thread.input} />
      <TakedownButton id={id} module_type={TakedownModule.news} />
    </View>
  )
}

/** The video, then the comments on it. */
const Skeleton = () => (
  <>
    <View style={styles.cover}>
      <ImgContent width={690} height={376} radius={12} />
    </View>
    {[1, 2, 3].map((comment) => (
      <RemarkPlaceholder key={comment} />
    ))}
  </>
)

const styles = StyleSheet.create({ cover: { alignSelf: 'center', width: SW(690), marginTop: SW(24) } })
