import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { RichTextView } from './RichTextView'
import { WholePhoto } from './WholePhoto'

/** Goods fill the first two fields; services and snapshots the others. */
interface Block {
  goods_desc?: string
  goods_pic?: string[]
  service_desc?: string
  service_pic?: string[]
}

export type Detail = string | Block[]

/** What a seller tells: rich text, or blocks of a text and its pictures. */
export const Description = ({ detail }: { detail?: Detail }) =>
  typeof detail === 'string' ? (
    <RichTextView richText={detail} isHeight />
  ) : (
    <View style={styles.box}>
      {listOf(detail).map((block, place) => (
        <BlockView key={place} {...block} />
      ))}
    </View>
  )

function BlockView(block: Block) {
  const text = block.goods_desc || block.service_desc
  return (
    <>
      {!!text && <Text style={[look.body, styles.text]}>{text}</Text>}
      {listOf(block.goods_pic ?? block.service_pic).map((uri, place) => (
        <WholePhoto key={`${place} ${uri}`} uri={uri} width={682} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: SW(20), paddingHorizontal: SW(30) },
  text: { alignSelf: 'stretch', lineHeight: ST(44) },
})
