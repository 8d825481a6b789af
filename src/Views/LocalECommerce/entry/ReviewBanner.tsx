/*
 * Shows the result of a review above an entry form: one line while it is waiting or approved, the
 * reason as rich text when it was refused. A fee that is still due takes the place of any result.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { RichTextView } from '@/components/media/RichTextView'
import { color, look } from '@/styles'
import { Review } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { ShopRecord } from './application'

/**
 * Refusal is left out because it has a block of its own with the reason. A status found in neither
 * place shows the title alone.
 */
const RESULTS = new Map([
  [Review.waiting, '正在审核'],
  [Review.approved, '审核通过'],
])

/** How an application stands, above what it says. Nothing is judged while its fee `isDue`. */
export function ReviewBanner({ entry, isDue }: { entry: ShopRecord; isDue?: boolean }) {
  // While the fee is due the stored status is not looked at, so an older result can't appear under
  // the title that asks for the fee.
  const review = isDue ? 0 : int(entry.examine_status)
  return (
    <View style={styles.banner}>
      <Text style={look.cardTitle}>{isDue ? '尚未缴纳入驻费' : '审核结果'}</Text>
      {RESULTS.has(review) && <Text style={look.body}>{RESULTS.get(review)}</Text>}
      {review === Review.refused && (
        <View style={styles.refusal}>
          <Text style={look.body}>审核失败：</Text>
          <View style={styles.reason}>
            <RichTextView isHeight richText={entry.refuse_reason} />
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: SH(12),
    marginVertical: SH(24),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  refusal: { alignSelf: 'stretch' },
  reason: { marginHorizontal: SW(-35) }, // takes back the text's own margin, a twentieth of its width
})
