/*
 * Shows introduction pictures to swipe through, with a button over them that ends the
 * introduction. The button stores a mark and emits `GUIDE_LOGIN`; the component doesn't navigate
 * itself, so what comes next depends on a listener to that event. When it is unmounted it emits
 * `CLOSE_ADVERTISE` as well.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { screenH, screenW, SH, SW } from '@/utils/ScreenUtils'
import { Storage } from '@/utils/Storage'

const SLIDES = ['/home/splash_3.png', '/home/splash_4.png']
/**
 * Worked out once, when the module loads: 1280 by 800 gives 'contain', while 400 by 800 or a
 * square gives 'cover'.
 */
const FIT = screenW > screenH ? 'contain' : 'cover' // a window that lies flat would show only a strip

/** Introduces the app on its first start. The shell puts the home screen in its place. */
export default function GuidePage() {
  // The event is sent by the effect's cleanup, so it goes out on unmount and not when the guide
  // appears.
  useEffect(() => () => emitEvent(AppEvents.CLOSE_ADVERTISE), [])

  const jumpApp = () => {
    // Nothing waits for this write; the event below goes out while it may still be under way.
    void Storage.save('guideLogin', true)
    emitEvent(AppEvents.GUIDE_LOGIN)
  }
  return (
    <View style={styles.page}>
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
        {SLIDES.map((slide) => (
          <Photo key={slide} uri={slide} resizeMode={FIT} style={styles.slide} />
        ))}
      </ScrollView>
      <Pressable role="button" style={styles.button} onPress={jumpApp}>
        <Text style={[CommonStyles.fiveTeenTextF, styles.label]}>立即进入</Text>
      </Pressable>
    </View>
  )
}

/**
 * A slide is as wide as the window because paging stops at multiples of the scroll view's width;
 * another width would leave the pictures astride two pages.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  slide: { width: screenW, height: '100%' },
  button: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: SH(150),
    width: SW(320),
    height: SH(72),
    justifyContent: 'center',
    borderRadius: SH(36),
    backgroundColor: color.themeColor,
  },
  label: { fontWeight: '700', textAlign: 'center' },
})
