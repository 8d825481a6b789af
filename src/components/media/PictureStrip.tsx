import { ScrollView, StyleSheet } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { SW } from '../../utils/ScreenUtils'
import { Photo } from './Picture'
import { showPictures } from './showPictures'

/** Pictures in one row, out to the screen's edges. A press opens them over the screen. */
export const PictureStrip = ({ title, pictures }: { title: string; pictures: string[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.pictures}
  >
    {pictures.map((uri, at) => (
      <Pressable key={at} role="button" aria-label={`${title}${at + 1}`} onPress={() => showPictures(pictures, at)}>
        <Photo uri={uri} style={styles.picture} />
      </Pressable>
    ))}
  </ScrollView>
)

const MARGIN = SW(30) // the page's
const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN },
  pictures: { gap: SW(20), paddingHorizontal: MARGIN },
  picture: { width: SW(194), height: SW(194), borderRadius: SW(12) },
})
