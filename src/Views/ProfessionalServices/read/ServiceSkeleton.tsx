import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '../../../components/basics/Placeholders'
import { SW } from '../../../utils/ScreenUtils'

/** A service's square cover, and what stands below it. */
export const ServiceSkeleton = () => (
  <>
    <ImgContent width={750} height={750} />
    <View style={styles.texts}>
      <Paragraph widths={[30, 90, 60]} />
      <Paragraph widths={[100, 100, 40]} />
    </View>
  </>
)

const styles = StyleSheet.create({ texts: { gap: SW(60), padding: SW(30) } })
