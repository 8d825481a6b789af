/*
 * Shows a post to its readers, with the comments below it, and lets them call, chat, share,
 * collect, comment and report. `detail` holds the post and `thread` the comments, both tied to
 * `id`. Until the post is ready only `Page` is drawn. After that the post is the header of the
 * comment list, so the two scroll as one.
 */
import { StyleSheet, View } from 'react-native'
import { SecondHandApi } from '@/api/SecondHandApi'
import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import { Page } from '@/components/basics/Page'
import { ImgContent, RemarkPlaceholder } from '@/components/basics/Placeholders'
import { OutlinedPill } from '@/components/buttons/small'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { offerOf, Views } from '@/components/cards/SecondhandPostCard'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { AvatarLink } from '@/components/comments/authors'
import { CommentInput } from '@/components/comments/CommentInput'
import { CommentItem } from '@/components/comments/CommentItem'
import { PagedList } from '@/components/lists/PagedList'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useAction } from '@/hooks/useAction'
import { useCommentThread } from '@/hooks/useCommentThread'
import { useLoad } from '@/hooks/useLoad'
import { useShellTitle } from '@/hooks/useShellTitle'
import { useToggle } from '@/hooks/useToggle'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { ShareTitleKind, ShareTokenModule, TakedownModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { int, listOf, type Id } from '@/utils/values'
import { GoodsType, SecondhandReportKind } from '../codes'
import { PostContent, type PostRecord } from '../components/PostContent'
import { secondhandThread } from './secondhandThread'

/**
 * What this page needs beyond the content of the post. `user_id` is whom the chat is opened with.
 */
interface PostPage extends PostRecord {
  user_id: Id
  publish_time?: string
  phone?: string
  is_collect?: Id
}

/** What somebody sells or looks for, with what others say of it. */
export default function SmGoodsDetail({ id }: { id: Id }) {
  // The position is read at each request, so the reload given to `useFirstPosition` sends the one
  // known by then.
  const detail = useLoad(() => SecondHandApi.handGoodsDetailInfo<PostPage>({ goods_id: id, ...positionNow() }), [id], {
    onReturn: true,
    showsRefusal: true,
  })
  // `secondhandThread` builds a new object on each render, which is why `id` and not that object
  // is named as the dependency.
  const thread = useCommentThread(secondhandThread(id), [id])
  useFirstPosition(detail.reload)
  // The cast holds fully only once the post is ready. Code above the check of the state, such as
  // the title, has to cope with missing fields.
  const post = detail.data as PostPage
  useShellTitle(int(post.goods_type) === GoodsType.cars ? '二手车辆详情' : '二手物品详情')
  const act = useAction()
  const toggle = useToggle()

  // Serves pulling down the list as well as the retry on `Page`, so a retry after a failed load
  // renews the comments along with the post.
  function pull() {
    detail.reload()
    thread.list.restart()
  }
  // Its own `id` hides that of the page. For a comment it is the `review_id`, and `type` tells the
  // server which of the two it belongs to.
  const report = (type: number, id: Id) => NavigationService.navigate('SmGoodsReport', { type, id })
  // The load goes along with the name of its field, because the sign in the bar is drawn from that
  // same `is_collect`.
  const collect = () => toggle(detail, 'is_collect', () => SecondHandApi.addCollectHandGoods({ goods_id: id }))
  // The whole post travels with the chat, except that `goods_pic` is cut down to the first
  // picture. An empty list leaves it undefined.
  const chat = () =>
    act(() =>
      openChat({
        id: post.user_id,
        fromType: ChatFromType.secondHand,
        customData: { ...post, goods_pic: listOf(post.goods_pic)[0] },
        infoShow: true,
      }),
    )

  // Has to stay below all the hooks, since React needs them called in the same order on every
  // render, ready or not.
  if (detail.state !== 'ready')
    return <Page {...detail} gone="已经被下架了哦，换个看看吧~" reload={pull} skeleton={<Skeleton />} />

  // `CommentInput` stays mounted, while `DetailBar` is removed as long as `inputShow` is true, so
  // the buttons don't compete with the field for writing. Each comment reports its own
  // `review_id`, the head reports the post.
  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...thread.list}
        _onRefresh={pull}
        ListHeaderComponent={
          <View style={styles.post}>
            <Head post={post} report={() => report(SecondhandReportKind.post, id)} />
            <PostContent post={post} />
          </View>
        }
        renderList={({ item }) => (
          <CommentItem
            commentItem={item}
            {...thread.item}
            report={(review_id) => report(SecondhandReportKind.remark, review_id)}
          />
        )}
      />
      {!thread.input.inputShow && (
        <DetailBar
          buttons={[
            { title: t('makePhone'), ground: color.orange, onPress: () => playReallyCall(post.phone) },
            { title: '在线咨询', onPress: chat },
          ]}
        >
          <BarSign title={t('share')} picture="/zorGroup/share.png" onPress={() => share(id, post)} />
          <BarSign title={t('comment')} picture="/LocalInformation/commentIcon.png" onPress={thread.write} />
          <CollectSign is_collect={post.is_collect} onPress={collect} />
        </DetailBar>
      )}
      <CommentInput {...thread.input} placeholderText="请输入..." />
      <TakedownButton id={id} module_type={TakedownModule.secondHand} />
    </View>
  )
}

/** Who has posted it, and when. */
const Head = ({ post, report }: { post: PostPage; report(): void }) => (
  <View style={styles.head}>
    <AvatarLink userInfo={{ user_pic: post.user_pic, user_name: post.username }} time={post.publish_time} />
    <View style={styles.side}>
      <View style={styles.views}>
        <Views post={post} />
      </View>
      <OutlinedPill title={t('report')} onPress={report} />
    </View>
  </View>
)

/**
 * Describes the post twice for the share sheet: briefly for the shared link, and in `posterData`
 * with what the poster shows, price and place included. `id` comes from the route and goes into
 * both the link and `tokenParameter`.
 */
function share(id: Id, post: PostPage) {
  const { goods_name, goods_desc, goods_pic, username, user_pic } = post
  const { publish_time, goods_price, address_info, publish_type } = post
  // Falls back to '', so that the sheet and the poster get a string also for a post without
  // pictures.
  const [picture = ''] = listOf(goods_pic)
  openShareSheet({
    title: `${offerOf(post)}·${goods_name}`,
    des: goods_desc,
    imgPath: picture,
    linkUrl: SharePaths.getPath(7, { id }),
    share_module: ShareTitleKind.secondHand,
    tokenParameter: { jump_id: id, module_type: ShareTokenModule.secondHand },
    posterData: {
      type: PosterKind.secondHand,
      user_name: username,
      user_pic,
      goods_pic: picture,
      goods_name,
      goods_desc,
      publish_time,
      goods_price,
      address_info,
      publish_type,
    },
  })
}

/** Its author and text, then a picture. */
const Skeleton = () => (
  <>
    <RemarkPlaceholder />
    <ImgContent width={690} height={460} radius={12} left={30} />
    <RemarkPlaceholder />
  </>
)

const styles = StyleSheet.create({
  post: { gap: SW(24), paddingVertical: SW(24), borderBottomWidth: SH(12), borderColor: color.inputBackground },
  head: { flexDirection: 'row', gap: SW(24), paddingHorizontal: SW(30) },
  side: { alignItems: 'flex-end', gap: SH(12) },
  views: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
})
