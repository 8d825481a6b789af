import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { ImageUploader } from './ImageUploader'

interface Props {
  title?: string
  uri?: string
  imageAdd(path: string): void
}

/** The picture of somebody above their form. */
export const PortraitUploader = ({ title = '上传照片', uri, imageAdd }: Props) => (
  <View style={styles.picture}>
    <Photo uri={uri || '/common/uploadAvater.png'} style={styles.face} />
    <Text style={look.secondary}>{title}</Text>
    <ImageUploader label={title} imageAdd={imageAdd} />
  </View>
)

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', alignItems: 'center', gap: SW(20), marginVertical: SW(40) },
  face: { width: SW(136), height: SW(136), borderRadius: SW(68) },
})
