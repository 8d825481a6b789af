/*
 * Lays out the body of an article or a release: title, origin, an optional video and the text.
 * `isRelease` decides whether the origin is a plain source line or an institution with a follow
 * button, and together with `admin_is_update` whether the text is one piece of HTML or a list of
 * blocks. The record belongs to the caller, and a follow goes back to it through `patch`. The HTML
 * text alone keeps state here, namely whether it has reported itself ready.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FollowButton } from '@/components/buttons/FollowButton'
import { RichTextView } from '@/components/media/RichTextView'
import { VideoThumbnail } from '@/components/media/VideoThumbnail'
import { WholePhoto } from '@/components/media/WholePhoto'
import { useToggle } from '@/hooks/useToggle'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { screenH, SH, ST, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { AccountRow } from '../../components/AccountRow'
import { setFollowed } from '../../components/setFollowed'
import { ArticleSource, ArticleTitle, MARGIN, type Headed } from './ArticleHead'

/**
 * One shape serves both articles and releases. The components take it as Partial, so a field may
 * be undefined when they render, and an optional part such as the video is checked before it is
 * drawn.
 */
export interface NewsArticle extends Headed {
  information_name: string
  publish_time: string
  /** Of a release: the institution that has published it. */
  user_id: Id
  user_name: string
  user_pic: string
  is_attestation: Id
  is_follow: Id
  video_path: string
  video_pic: string
  /** HTML, of an article. */
  information_detail: string
  /** Of a release: 1 HTML, 2 blocks. */
  admin_is_update: Id
  /**
   * Read for a release whose `admin_is_update` is 1. An article shows `information_detail`
   * whatever that flag says.
   */
  information_detailFirst: string
  /**
   * Read for a release whose `admin_is_update` is not 1. The order of the array is the order on
   * the page, and within a block the text stands above its pictures.
   */
  information_detailTwo: { information_text?: string; information_detail_pic?: string[] }[]
  read_num: Id
  is_reward: Id
  reward_num: Id
  /** 1: comments are open. */
  is_review: Id
  review_num: Id
  is_praise: Id
  praise_num: Id
  is_collect: Id
  share_content: string
  cover_pic: string
  share_link_id: Id
}

interface Props {
  article: Partial<NewsArticle>
  isRelease: boolean
  /**
   * Takes just the fields that change. Here it is passed on to Publisher, for `is_follow`.
   */
  patch(change: Partial<NewsArticle>): void
}

/** An article or a release, from its title to the end of its text. */
export const Article = ({ article, isRelease, patch }: Props) => (
  <View>
    <ArticleTitle article={article} title={article.information_name} />
    {isRelease ? (
      <Publisher article={article} patch={patch} />
    ) : (
      <ArticleSource article={article} time={article.publish_time} />
    )}
    {!!article.video_path && (
      <View style={styles.video}>
        <VideoThumbnail
          videoItem={{
            file_path: article.video_path,
            video_cover_pic: article.video_pic,
            video_text: article.information_name,
          }}
          videoWidth={675}
          videoHeight={376}
        />
      </View>
    )}
    {isRelease && !isOne(article.admin_is_update) ? (
      <Blocks blocks={listOf(article.information_detailTwo)} />
    ) : (
      <RichText html={isRelease ? article.information_detailFirst : article.information_detail} />
    )}
  </View>
)

/** Until it is as high as its text, it keeps what follows out of sight. */
function RichText({ html }: { html?: string }) {
  // While false, the box is at least `screenH` high, so what the page puts below it starts off the
  // screen and does not jump as the HTML grows. The ready call removes that minimum and leaves the
  // height to the text. It is not set back to false afterwards.
  const [isReady, setIsReady] = useState(false)
  return (
    <View style={[styles.richText, !isReady && { minHeight: screenH }]}>
      <RichTextView richText={html} isHeight htmlHasReady={() => setIsReady(true)} />
    </View>
  )
}

/**
 * Blocks and pictures carry no id, so their index is the key. That holds as long as they are only
 * shown, and not reordered or edited in place. An empty text is left out, so no blank paragraph
 * adds a gap above the pictures.
 */
const Blocks = ({ blocks }: { blocks: NewsArticle['information_detailTwo'] }) => (
  <View style={styles.blocks}>
    {blocks.map(({ information_text, information_detail_pic }, i) => (
      <View key={i} style={styles.block}>
        {!!information_text && <Text style={[look.body, styles.paragraph]}>{information_text}</Text>}
        {listOf(information_detail_pic).map((uri, at) => (
          <WholePhoto key={at} uri={uri} width={675} />
        ))}
      </View>
    ))}
  </View>
)

/** The institution, which can be followed. */
function Publisher({ article, patch }: Pick<Props, 'article' | 'patch'>) {
  const toggle = useToggle()
  const { user_id, user_name, user_pic, is_follow } = article
  // Worked out from the record at each render instead of being kept in state, so a patch of
  // `is_follow` changes the button's title and look together.
  const isFollowed = isOne(is_follow)
  // The article and its `patch` are put together as one object, and the field is given by name.
  // setFollowed then receives the state that the toggle passes on, along with the institution's
  // id.
  const follow = () =>
    toggle(
      { data: article, patch },
      'is_follow',
      (state) => setFollowed(user_id, state),
      () => {},
    )
  // `user_id!` satisfies the type only and checks nothing at run time, so the record must be there
  // by the time the row is pressed. The `id` sent along is the one the `institutionDetail` route
  // lists.
  return (
    <AccountRow
      picture={user_pic}
      name={user_name}
      style={styles.publisher}
      button={<FollowButton title={isFollowed ? '取消关注' : '+关注'} isFollowed={isFollowed} onPress={follow} />}
      onPress={() => NavigationService.navigate('institutionDetail', { id: user_id! })}
    >
      {article.publish_time}
    </AccountRow>
  )
}

const styles = StyleSheet.create({
  publisher: { paddingHorizontal: MARGIN, paddingBottom: 0 },
  richText: { marginTop: SH(20) },
  video: { alignItems: 'center', marginTop: SH(28) },
  blocks: { gap: SW(28), marginTop: SH(28), marginHorizontal: MARGIN },
  block: { gap: SW(20) },
  paragraph: { fontSize: ST(30), lineHeight: ST(52) },
})
