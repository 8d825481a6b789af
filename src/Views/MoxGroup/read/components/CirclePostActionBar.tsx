import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { LikeBurst } from '../../../../components/buttons/LikeBurst'
import { PictureButton } from '../../../../components/buttons/PictureButton'
import { t } from '../../../../i18n'
import { Pressable } from '../../../../platform/Pressable'
import { color, look } from '../../../../styles'
import { SH, ST, SW } from '../../../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../../../utils/values'
import type { CirclePost } from '../../components/CirclePost'

interface Props {
  post: CirclePost
  onWrite(): void
  onComments(): void
  onLike(): void
  onShare(): void
  onReport(): void
}

/** The foot of a post's page. */
export const CirclePostActionBar = ({ post, onWrite, onComments, onLike, onShare, onReport }: Props) => (
  <View role="toolbar" style={styles.bar}>
    <Pressable role="button" hitSlop={SH(14)} style={styles.pill} onPress={onWrite}>
      <Text numberOfLines={1} style={look.hint}>
        {t('ISay')}...
      </Text>
    </Pressable>
    <Counted count={post.review_num}>
      <PictureButton label={t('comment')} picture="/zorGroup/comment.png" onPress={onComments} />
    </Counted>
    <Counted count={post.praise_num}>
      <LikeBurst info={post} handleClick={onLike} />
    </Counted>
    <PictureButton label={t('share')} picture="/zorGroup/share.png" onPress={onShare} />
    <PictureButton
      label={t('report')}
      picture={isOne(post.is_report) ? '/zorGroup/report_ok2.png' : '/zorGroup/report2.png'}
      onPress={onReport}
    />
  </View>
)

const Counted = ({ count, children }: { count?: Id; children: ReactNode }) => (
  <View>
    {children}
    {int(count) > 0 && (
      <View style={styles.corner}>
        <Text style={styles.badge}>{count}</Text>
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(52),
    height: SH(100),
    paddingHorizontal: SW(30),
    borderTopWidth: 1,
    borderColor: color.borderBottomColor,
  },
  pill: {
    flex: 1,
    justifyContent: 'center',
    height: SH(64),
    paddingHorizontal: SW(30),
    borderRadius: SH(32),
    backgroundColor: color.inputBackground,
  },
  // Wider than the sign, or a long number would wrap.
  corner: {
    position: 'absolute',
    top: -SW(16),
    left: SW(26),
    width: SW(90),
    alignItems: 'flex-start',
    pointerEvents: 'none',
  },
  badge: {
    minWidth: SW(28),
    paddingHorizontal: SW(8),
    borderRadius: SW(14),
    overflow: 'hidden',
    fontSize: ST(18),
    lineHeight: SW(28),
    textAlign: 'center',
    color: color.white,
    backgroundColor: color.orange,
  },
})
