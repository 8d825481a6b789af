/*
 * Heads a kept post with its kind and, where the caller gives one, a status text. Whatever `int`
 * doesn't turn into `GoodsType.goods` reads as a vehicle. The collection passes no `status`, so
 * the second text stays empty there.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Gap, Line } from '@/components/cards/listing'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { GoodsType } from '../codes'
import type { KeptPost } from './KeptPosts'

/** What a post is and, to its owner, how it stands. */
export const PostTop = ({ post, status }: { post: KeptPost; status?: string }) => (
  <Line style={styles.top}>
    <Text style={look.secondary}>{int(post.goods_type) === GoodsType.goods ? '二手物品' : '二手车辆'}</Text>
    <Gap />
    <Text style={look.secondary}>{status}</Text>
  </Line>
)

const styles = StyleSheet.create({ top: { paddingTop: SW(24), paddingHorizontal: SW(20) } })
