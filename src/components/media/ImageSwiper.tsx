import { StyleSheet } from 'react-native'
import { SH, SW } from '../../utils/ScreenUtils'
import { listOf } from '../../utils/values'
import { Carousel } from './Carousel'
import { PageCounter } from './PageCounter'
import { Photo } from './Picture'

/** The pictures at the top of a detail. */
export function ImageSwiper({ swiperList }: { swiperList?: string[] }) {
  const pictures = listOf(swiperList)
  return (
    <Carousel
      items={pictures}
      style={styles.box}
      renderPage={(uri) => <Photo uri={uri} style={styles.picture} />}
      renderMark={(index) => <PageCounter index={index} count={pictures.length} style={styles.counter} />}
    />
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: SH(592) },
  picture: { flex: 1 },
  counter: { right: SW(30), bottom: SW(24) },
})
