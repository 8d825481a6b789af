/*
 * Draws one pressable banner with link semantics: a picture comes first and two white lines of
 * text after it, centred in height. It holds no state and knows no destination, so its host
 * decides in `onPress` where a press leads.
 */
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Ground } from '../media/Picture'
import { Text } from './Text'

/** In a user centre: asks who has no shop yet to open one. */
export const ShopInvitation = ({ onPress }: { onPress(): void }) => (
  <Pressable role="link" style={styles.invitation} onPress={onPress}>
    <Ground picture="/LocalECommerce/user/changeShop.png" />
    <Text style={[look.heading, styles.white]}>如何成为商家?</Text>
    <Text style={[look.secondary, styles.white]}>确认过眼神是想当老板的人！</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  invitation: { justifyContent: 'center', gap: SW(8), height: SW(140), paddingHorizontal: SW(30) },
  white: { color: color.white },
})
