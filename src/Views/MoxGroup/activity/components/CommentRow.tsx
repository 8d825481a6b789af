import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { AvatarLink } from '../../../../components/comments/authors'
import { SignButton } from '../../../../components/buttons/small'
import { Photo } from '../../../../components/media/Picture'
import { t } from '../../../../i18n'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { color, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import { int, type Id } from '../../../../utils/values'

export interface CircleCommentRow {
  id: Id
  user_id: Id
  user_name: string
  user_pic: string
  review_time: string
  to_user_name: string
  review_content: string
  /** 2: it answers the comment `reply_content`, not the post. */
  is_type?: Id
  reply_content?: string
  discuss_id: Id
  discuss_pic?: string
  discuss_desc: string
}

const ANSWERS_COMMENT = 2

interface Props {
  comment: CircleCommentRow
  /** The user's own can be deleted; another's shows what it answers. */
  isMine: boolean
  onDelete(): void
}

export function CommentRow({ comment, isMine, onDelete }: Props) {
  const { to_user_name, review_content, is_type, reply_content, discuss_id, discuss_pic, discuss_desc } = comment
  const mention = <Text style={styles.mention}>@{to_user_name}：</Text>
  return (
    <View style={styles.comment}>
      <View style={styles.row}>
        <AvatarLink userInfo={comment} isJump={1} />
        {isMine && <SignButton title={t('delete')} picture="/zorGroup/removeIcon.png" onPress={onDelete} />}
      </View>
      {!isMine && int(is_type) === ANSWERS_COMMENT && (
        <Text style={[look.secondary, styles.quote]}>
          {t('reply')}
          {mention}
          {reply_content}
        </Text>
      )}
      <Text style={look.body}>
        {mention}
        {review_content}
      </Text>
      <Pressable
        role="link"
        style={[styles.row, styles.post]}
        onPress={() => NavigationService.navigate('ArticleDetail', { discuss_id })}
      >
        {!!discuss_pic && <Photo uri={discuss_pic} style={styles.picture} />}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={look.cardTitle}>
            {to_user_name}
          </Text>
          <Text numberOfLines={2} style={look.secondary}>
            {discuss_desc}
          </Text>
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  comment: { gap: SW(20), padding: SW(30), borderBottomWidth: 1, borderColor: color.borderBottomColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  mention: { color: color.themeColor },
  quote: { paddingBottom: SW(20), borderBottomWidth: 1, borderColor: color.borderBottomColor },
  post: { padding: SW(20), borderRadius: SW(12), backgroundColor: color.inputBackground },
  picture: { width: SW(120), height: SW(120), borderRadius: SW(8) },
  texts: { flex: 1, gap: SW(6) },
})
