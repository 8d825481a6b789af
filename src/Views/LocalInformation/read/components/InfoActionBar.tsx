/*
 * Draws the bar at the foot of a reading page and puts a login before the presses it wires itself.
 * `is_review` chooses between two layouts: two wide buttons to collect and share, or a writing bar
 * with comment, like, collect and share. It keeps no state of its own, so the caller has to change
 * `info` for a new count or mark to show.
 */
import { CommentBar, Counted } from '@/components/bars/CommentBar'
import { LikeBurst } from '@/components/buttons/LikeBurst'
import { PictureButton } from '@/components/buttons/PictureButton'
import { RoundButton } from '@/components/buttons/RoundButton'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

interface Props {
  /** What is read. */
  info: { review_num?: Id; praise_num?: Id; is_praise?: Id; is_collect?: Id; is_review?: Id }
  /** The screen, as the login is told. */
  source_page_title_login: string
  /**
   * Handed to CommentBar as it is, while the other presses pass through `forUser` below.
   */
  onWrite(): void
  onComments(): void
  /** Without it nothing is liked. */
  onLike?(): void
  onCollect(): void
  onShare(): void
}

/** The foot of an article's or a video's page. Where comments are closed, it only collects and shares. */
export function InfoActionBar({ info, source_page_title_login, onWrite, onLike, ...presses }: Props) {
  const act = useAction()
  const forUser = (press: () => void) => () =>
    act(async () => {
      // When the login is not completed, the press is dropped without a message from here. `press`
      // is not awaited, so the deed does not wait for what the press starts.
      if (await askLogin({ source_page_title_login })) press()
    })
  const isCollected = isOne(info.is_collect)
  const collect = forUser(presses.onCollect)
  const share = forUser(presses.onShare)

  // This layout gets no `onWrite`, and the comment and like buttons are absent with their counts.
  if (!isOne(info.is_review))
    return (
      <CommentBar>
        <RoundButton
          title={isCollected ? '取消收藏' : t('collect')}
          {...(!isCollected && PALE)}
          btnWidth={HALF}
          sure={collect}
        />
        <RoundButton title={t('share')} btnWidth={HALF} sure={share} />
      </CommentBar>
    )
  return (
    <CommentBar onWrite={onWrite}>
      <Counted count={info.review_num}>
        <PictureButton
          label={t('comment')}
          picture="/LocalInformation/commentIcon.png"
          onPress={forUser(presses.onComments)}
        />
      </Counted>
      {onLike && (
        <Counted count={info.praise_num}>
          <LikeBurst info={info} handleClick={forUser(onLike)} />
        </Counted>
      )}
      <PictureButton
        label={isCollected ? '取消收藏' : t('collect')}
        picture={isCollected ? '/zorGroup/collect_ok.png' : '/zorGroup/collect.png'}
        onPress={collect}
      />
      <PictureButton label={t('share')} picture="/zorGroup/share.png" onPress={share} />
    </CommentBar>
  )
}

/**
 * The two digits added to the colour are its opacity in hex: 20 is 32 of 255, about 13%. This
 * needs `themeColor` to be a six-digit hex colour. It is spread only while nothing is collected,
 * so a collected item keeps the button's default colours.
 */
const PALE = { backColor: `${color.themeColor}20`, textColor: color.themeColor }
/** Of the bar, without its gap. */
const HALF = SW(319)
