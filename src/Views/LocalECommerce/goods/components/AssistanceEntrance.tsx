import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PictureButton } from '@/components/buttons/PictureButton'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** Floats over the page of goods that friends can help with, until the user puts it away. */
export function AssistanceEntrance({ integral_cover, jump }: { integral_cover?: string; jump(): void }) {
  const [isShown, setIsShown] = useState(true)
  if (!isShown) return null
  return (
    <View style={styles.box}>
      <PictureButton
        label="收起助力入口"
        picture="/Phase2/shop/close.png"
        width={22}
        tint={color.white}
        style={styles.close}
        onPress={() => setIsShown(false)}
      />
      <PictureButton
        label="好友助力"
        picture={integral_cover || '/Phase2/shop/sponsoredLog.png'}
        width={120}
        onPress={jump}
      />
    </View>
  )
}

/** In points: above the ways to the cart and to customer service. */
const BOTTOM = 256

const styles = StyleSheet.create({
  // Drawn from below, so that the picture lies over the room that the small cross takes for a finger.
  box: { position: 'absolute', right: SW(10), bottom: BOTTOM, flexDirection: 'column-reverse', alignItems: 'center' },
  close: {
    width: SW(34),
    height: SW(34),
    marginTop: SW(6),
    borderRadius: SW(17),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
})
