/*
 * Turns the goods' picture addresses into a carousel with a page counter. A press on a page hands
 * the whole list and that page's index to `showPictures`, so the viewer begins at the picture that
 * was pressed.
 */
import { StyleSheet } from 'react-native'
import { Carousel } from '../../../../components/media/Carousel'
import { PageCounter } from '../../../../components/media/PageCounter'
import { Photo } from '../../../../components/media/Picture'
import { showPictures } from '../../../../components/media/showPictures'
import { Pressable } from '../../../../platform/Pressable'
import { SW } from '../../../../utils/ScreenUtils'
import { listOf } from '../../../../utils/values'

/** The pictures at the top of the goods' page, if it has any. They open over the screen. */
export function GoodsImageSwiper({ swiperList }: { swiperList?: string[] }) {
  const pictures = listOf(swiperList)
  if (!pictures.length) return null
  // Indexes count from 0, but the spoken label counts from 1: the page with index 0 is read as
  // 查看图片1.
  return (
    <Carousel
      items={pictures}
      style={styles.box}
      renderPage={(uri, index) => (
        <Pressable
          role="button"
          aria-label={`查看图片${index + 1}`}
          style={styles.page}
          onPress={() => showPictures(pictures, index)}
        >
          <Photo uri={uri} style={styles.page} />
        </Pressable>
      )}
      renderMark={(index) => <PageCounter index={index} count={pictures.length} style={styles.counter} />}
    />
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 240 },
  page: { flex: 1 },
  counter: { right: SW(30), bottom: SW(24) },
})
