import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { SW } from '@/utils/ScreenUtils'
import { Strip } from '../basics/Strip'
import { Photo } from './Picture'
import { showPictures } from './showPictures'

/** A press opens them over the screen. */
export const PictureStrip = ({ title, pictures }: { title: string; pictures: string[] }) => (
  <Strip>
    {pictures.map((uri, at) => (
      <Pressable key={at} role="button" aria-label={`${title}${at + 1}`} onPress={() => showPictures(pictures, at)}>
        <Photo uri={uri} style={styles.picture} />
      </Pressable>
    ))}
  </Strip>
)

const styles = StyleSheet.create({ picture: { width: SW(194), height: SW(194), borderRadius: SW(12) } })
