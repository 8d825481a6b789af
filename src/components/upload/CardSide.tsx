import { StyleSheet, View } from 'react-native'
import { look } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { ImageUploader } from './ImageUploader'

interface Props {
  uri?: string
  /** Stands for the photo until there is one. */
  blank: string
  caption: string
  imageAdd(path: string): void
}

/** One side of an identity card, a licence or a permit. Two stand side by side. */
export const CardSide = ({ uri, blank, caption, imageAdd }: Props) => (
  <View style={styles.side}>
    {uri ? <Photo uri={uri} style={styles.photo} /> : <Icon picture={blank} width={314} height={200} />}
    {!uri && <Text style={look.hint}>{caption}</Text>}
    <ImageUploader label={caption} cropping={false} imageAdd={imageAdd} />
  </View>
)

const styles = StyleSheet.create({
  side: { alignItems: 'center', gap: SW(16), minHeight: SW(256) },
  photo: { width: SW(314), height: SW(200), borderRadius: SW(12) },
})
