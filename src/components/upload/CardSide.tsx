import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { ImageUploader } from './ImageUploader'

interface Props {
  uri?: string
  /** Stands for the photo until there is one. */
  blank: string
  caption: string
  /** Without it the side is only shown. */
  imageAdd?(path: string): void
}

/** One side of an identity card, a licence or a permit. Two stand side by side. */
export const CardSide = ({ uri, blank, caption, imageAdd }: Props) => (
  <View style={styles.side}>
    {uri ? <Photo uri={uri} style={styles.photo} /> : <Icon picture={blank} width={314} height={200} />}
    {imageAdd && (
      <>
        {/* Its line stays, so that what is below doesn't move. */}
        <Text style={look.hint}>{uri ? ' ' : caption}</Text>
        <ImageUploader label={caption} cropping={false} imageAdd={imageAdd} />
      </>
    )}
  </View>
)

interface Sides {
  positive_card: string
  reverse_card: string
}

/** Both sides of an identity card, in the fields in which a form holds them. */
export const IdentitySides = ({ form, change }: { form: Sides; change(side: Partial<Sides>): void }) => (
  <View style={styles.sides}>
    <CardSide
      uri={form.positive_card}
      blank="/common/cardBack.png"
      caption="点击添加身份证正面照片"
      imageAdd={(positive_card) => change({ positive_card })}
    />
    <CardSide
      uri={form.reverse_card}
      blank="/common/cardFont.png"
      caption="点击添加身份证反面照片"
      imageAdd={(reverse_card) => change({ reverse_card })}
    />
  </View>
)

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', justifyContent: 'space-between' },
  side: { alignItems: 'center', gap: SW(16) },
  photo: { width: SW(314), height: SW(200), borderRadius: SW(12) },
})
