/*
 * Shows one article or release as a single list: the piece itself, its reward and its
 * recommendations form the header, and the comments are the rows. `type` decides between article
 * and release, and with it the request, the kind for likes and comments, and the form of a share.
 * The piece is held once, in `detail`; likes, rewards and new comments change it through `patch`,
 * while `thread` holds the comments and the state of the input. A pull renews both.
 */
import { StyleSheet, View } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import { BenefitsApi } from '@/api/BenefitsApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { openNews } from '@/components/cards/openNews'
import { CommentCount } from '@/components/comments/CommentCount'
import { CommentInput } from '@/components/comments/CommentInput'
import { CommentItem } from '@/components/comments/CommentItem'
import { confirm } from '@/components/dialogs/confirm'
import { PagedList } from '@/components/lists/PagedList'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useCommentThread } from '@/hooks/useCommentThread'
import { useLoad } from '@/hooks/useLoad'
import { useCloseWhenGone, useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { useAppState } from '@/store/useAppState'
import { CommonStyles, look } from '@/styles'
import { NewsType, ShareTitleKind, ShareTokenModule, TakedownModule } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import { SH } from '@/utils/ScreenUtils'
import { int, isOne, isSame, listOf, plus, type Id } from '@/utils/values'
import { ContentKind } from '../codes'
import { useNewsMarks } from '../components/useNewsMarks'
import { Article, type NewsArticle } from './components/Article'
import { shownAuthor } from './components/ArticleHead'
import { InfoActionBar } from './components/InfoActionBar'
import { RewardBlock } from './components/RewardBlock'
import { newsThread } from './newsThread'

interface Params {
  id: Id
  /** A `NewsType`. */
  type?: Id
  /** Only the server knows what it means. It goes out with the comments, and into links. */
  is_interaction?: Id
  /** True from the tab of releases, where nothing can be liked. */
  isShow?: boolean | Id
  /** Of the share whose link has led here. */
  log_id?: Id
}

/** An article or a release, with what readers say of it. */
export default function InformationDetail(params: Params) {
  const isRelease = int(params.type) === NewsType.release
  useShellTitle(t(isRelease ? 'authoritativeRelease' : 'informationDetial'))
  // Without an id there is nothing to load, so the placeholder stays until one comes. The hooks of
  // `Reading` can't be skipped from within, which is why it is a component of its own.
  return params.id === undefined ? <Page state="loading" skeleton={<NewsInfoPlaceholder />} /> : <Reading {...params} />
}

interface Answer {
  information_detail: Partial<NewsArticle>
  recommendList: NewsItem[]
}

/**
 * A missing `type` means an article.
 */
function Reading({ id, type = NewsType.article, is_interaction = 2, isShow, log_id }: Params) {
  const isRelease = int(type) === NewsType.release
  // Likes, collections and comments count in `ContentKind`, screens in `NewsType`. The two must
  // not be mixed up in a request.
  const kind = isRelease ? ContentKind.release : ContentKind.news
  // Both `true` and 'true' count; 1 or '1' doesn't.
  const isFromReleases = String(isShow) === 'true' // a link brings a text
  // Handed to `openNews`, so that a recommended piece takes this screen's place instead of piling
  // up on it.
  const { replace } = useScreen()
  // Compared with each comment's author, to offer deletion on the user's own.
  const me = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id)

  const detail = useLoad(
    () =>
      isRelease
        ? LocalInformationApi.governmentDetail<Answer>({ id, log_id })
        : LocalInformationApi.informationDetail<Answer>({ id, log_id }),
    [isRelease, id, log_id],
    { onReturn: true },
  )
  // The hooks below run on every render, also before there is an answer, and need an object to
  // read from.
  const article = detail.data.information_detail ?? {}
  // Merges into the data that `update` hands over, not into this render's `article`, so that one
  // change doesn't undo another. `recommendList` stays as it was.
  const patch = (change: Partial<NewsArticle>) =>
    detail.update((data) => ({ ...data, information_detail: { ...data.information_detail, ...change } }))
  const marks = useNewsMarks({ data: article, patch }, id, kind)

  const calls = {
    ...newsThread(id, kind, is_interaction),
    // A refusal ends the `&&` with false, and no request is made.
    remove: async (review_id: Id) =>
      (await confirm('您确定要删除该条评论吗', { cancleText: '取消', sureText: '确认' })) &&
      LocalInformationApi.delReview({ review_id }),
  }
  // A new comment or reply raises the count on the spot, from 7 to 8 for instance. Other changes
  // load the detail again and take the count from the server.
  const thread = useCommentThread(calls, [id, kind], (change, answer) => {
    if (answer) toast(answer.msg)
    if (change === 'comment' || change === 'reply') patch({ review_num: plus(article.review_num, 1) })
    else detail.reload()
  })

  /** What doesn't tell its kind is a release. */
  const openNext = (other: Id, { news_type }: NewsItem) => openNews(other, news_type || NewsType.release, replace)

  function pull() {
    detail.reload()
    thread.list.restart()
  }

  // Has to stand above the early return below, as do the other hooks: React needs the same hooks
  // in the same order on each render.
  const isGone = useCloseWhenGone(detail.code)
  if (isGone || detail.state !== 'ready') {
    const state = isGone ? 'loading' : detail.state // the page doesn't stay to say why
    return <Page {...detail} state={state} reload={pull} skeleton={<NewsInfoPlaceholder />} />
  }

  // Decides whether the count is shown and whether an empty list may say that it is empty. Rows
  // that did arrive are drawn either way.
  const isOpen = isOne(article.is_review)
  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...thread.list}
        _onRefresh={pull}
        hideEmptyCom={!isOpen}
        ListHeaderComponent={
          <View>
            <Article article={article} isRelease={isRelease} patch={patch} />
            <Text style={[look.hint, styles.readers]}>共{article.read_num}人看过</Text>
            {isOne(article.is_reward) && <RewardBlock id={id} article={article} patch={patch} />}
            {listOf(detail.data.recommendList).map((item, i) => (
              <NewsItemCard
                key={i}
                content={item}
                imagePosi={isFromReleases ? 'left' : 'right'}
                handleJumpInfo={openNext}
              />
            ))}
            {isOpen && <CommentCount count={article.review_num} />}
          </View>
        }
        renderList={({ item }) => (
          <CommentItem commentItem={item} type={2} delOwerBtn={isSame(item.user_id, me)} {...thread.item} />
        )}
      />
      {!thread.input.inputShow && (
        <InfoActionBar
          info={article}
          source_page_title_login="资讯详情"
          onWrite={thread.write}
          onComments={() => {
            // Does what the press for writing does, and then goes on to the first comment, which
            // may lie far below the article and its recommendations.
            thread.write()
            thread.scrollToFirst()
          }}
          onLike={isFromReleases ? undefined : marks.like}
          onCollect={marks.collect}
          onShare={() => share(article, { id, type, is_interaction })}
        />
      )}
      <CommentInput {...thread.input} />
      <TakedownButton id={id} module_type={TakedownModule.news} />
    </View>
  )
}

/**
 * Shares from the loaded article, but builds the link from the parameters of the screen, so that
 * it opens with the same `type` and `is_interaction`. `share_link_id` comes with the article,
 * while `jump_id` is the screen's id.
 */
function share(
  article: Partial<NewsArticle>,
  { id, type, is_interaction }: Record<'id' | 'type' | 'is_interaction', Id>,
) {
  const isRelease = int(type) === NewsType.release
  const { information_name: title, platform_name, publish_time, share_link_id } = article
  const { user_name, user_pic, is_attestation } = article
  const linkUrl = SharePaths.getPath(1, { id, type, is_interaction })

  // Reports the finished share twice, once as a task and once for the count of shares. Neither is
  // waited for, and nothing on the screen depends on the answers.
  function shareSuccess(share_platform: number) {
    void answerOf(BenefitsApi.doTheTask({ type: 5, target: 1, other_id: id }))
    void answerOf(LocalInformationApi.addNewsShare({ id, share_platform }))
  }

  // A release gets the poster's second form, with name, picture and attestation of the account.
  // For an article `isRelease && …` is false, and spreading false adds no fields.
  openShareSheet(
    {
      title,
      des: article.share_content,
      imgPath: article.cover_pic,
      linkUrl,
      share_module: isRelease ? ShareTitleKind.release : ShareTitleKind.news,
      share_link_id,
      posterData: {
        type: PosterKind.news,
        typeSecond: isRelease ? 2 : 1,
        platform_name,
        title,
        publish_time,
        author: shownAuthor(article),
        qrCodeKeywords: linkUrl,
        ...(isRelease && { user_name, user_pic, is_attestation }),
      },
      tokenParameter: { jump_id: id, module_type: ShareTokenModule.news },
    },
    { shareSuccess },
  )
}

const styles = StyleSheet.create({
  readers: { marginVertical: SH(30), textAlign: 'center' },
})
