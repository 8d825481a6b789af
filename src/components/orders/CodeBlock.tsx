/*
 * Shows a redemption code twice, as a picture to scan and as text that can be selected, with its
 * period of validity below.
 */
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'

export interface WriteOffCode {
  goods_code?: Id
  /** The code as the shop's scanner reads it. */
  goods_code_pic?: string
  /**
   * The period hangs on the end time alone: a start without an end shows nothing, so pass both.
   */
  use_start_time?: string
  use_end_time?: string
}

/** What the buyer holds out at the counter. */
export const CodeBlock = ({ code }: { code: WriteOffCode }) => (
  <View style={styles.block}>
    <Photo uri={code.goods_code_pic} aria-label="核销二维码" resizeMode="contain" style={styles.picture} />
    <Text selectable style={look.heading}>
      核销码：{code.goods_code}
    </Text>
    {!!code.use_end_time && (
      <Text style={[look.hint, styles.centred]}>
        核销期限：{code.use_start_time}至{code.use_end_time}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SW(16), paddingVertical: SW(24) },
  picture: { width: SW(360), height: SW(360) },
  centred: { textAlign: 'center' },
})
