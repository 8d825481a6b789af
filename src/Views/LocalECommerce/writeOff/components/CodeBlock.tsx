/*
 * Draws a write-off code for the counter as a picture and as text that can be selected, followed
 * by its period when an end time is given. LotteryHint stands apart from it and draws nothing
 * unless activity_id is a number other than 0.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { Photo } from '../../../../components/media/Picture'
import { color, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import { int, type Id } from '../../../../utils/values'
import type { WriteOffCodeInfo } from '../WriteOffCodeInfo'

/** What the buyer holds out at the counter. */
export const CodeBlock = ({ code }: { code: WriteOffCodeInfo }) => (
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

/** No button: the lottery opens by itself once the code is written off. */
export const LotteryHint = ({ activity_id }: { activity_id?: Id }) =>
  !!int(activity_id) && <Text style={[look.body, styles.centred, styles.lottery]}>立即参与核销抽奖</Text>

/**
 * The picture's box is square, and resizeMode "contain" fits the whole QR code into it: a cropped
 * one might not scan.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SW(16), paddingVertical: SW(24) },
  picture: { width: SW(360), height: SW(360) },
  centred: { textAlign: 'center' },
  lottery: { padding: SW(24), color: color.orange },
})
