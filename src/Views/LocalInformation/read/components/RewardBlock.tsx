/*
 * Shows who wrote an article and, where the app state allows it, a button to reward them. The
 * press opens the dialog of askReward and waits for its boolean answer. Only a paid reward changes
 * the record, through the caller's `patch`, and the count on the page follows from that without
 * another load.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Icon, Photo } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, plus, type Id } from '@/utils/values'
import type { NewsArticle } from './Article'
import { askReward } from './askReward'

interface Props {
  id: Id
  article: Partial<NewsArticle>
  patch(change: Partial<NewsArticle>): void
}

/** Who has written an article, and the way to reward them. That is offered once the app is in the stores. */
export function RewardBlock({ id, article, patch }: Props) {
  // While this is falsy, both the button and the line with the count are left out, and the picture
  // and name remain.
  const isOffered = useAppState(({ LoginReducer }) => LoginReducer.appUploadStoreStatus)
  const act = useAction()
  const reward = () =>
    act(async () => {
      // A count of 4 becomes 5. `plus` does the sum because an Id may be text as well as a number,
      // and `'4' + 1` would give `'41'`.
      if (await askReward(id)) patch({ reward_num: plus(article.reward_num, 1) })
    })
  // The conditions differ: the name needs only `author`, while the line with the count needs the
  // offer and `is_show_author` at 1.
  return (
    <View style={styles.block}>
      {!!article.user_pic && <Photo uri={article.user_pic} style={styles.avatar} />}
      {!!article.author && <Text style={look.cardTitle}>{article.author}</Text>}
      {isOffered && (
        <Pressable role="button" style={({ pressed }) => [styles.button, pressed && styles.pressed]} onPress={reward}>
          <Icon picture="/LocalInformation/reward.png" width={32} />
          <Text style={[look.cardTitle, styles.white]}>{t('rewardAuthor')}</Text>
        </Pressable>
      )}
      {isOffered && isOne(article.is_show_author) && (
        <View style={styles.given}>
          <View style={styles.rule} />
          <Text style={look.hint}>已有{article.reward_num}人赞赏</Text>
          <View style={styles.rule} />
        </View>
      )}
    </View>
  )
}

/**
 * Each radius is half the matching size, so 96 with 48 makes the avatar a circle and 72 with 36
 * rounds the button's ends fully. Change them in pairs, and with the same scaling function.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SH(20), marginBottom: SH(30) },
  avatar: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(12),
    height: SH(72),
    paddingHorizontal: SW(40),
    borderRadius: SH(36),
    backgroundColor: color.orange,
  },
  pressed: { opacity: 0.6 },
  white: { color: color.white },
  given: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  rule: { width: SW(60), height: 1, backgroundColor: color.borderBottomColor },
})
