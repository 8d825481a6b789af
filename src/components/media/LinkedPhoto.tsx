import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { SW } from '@/utils/ScreenUtils'
import { jumpDirection, type JumpRecord } from '../links/LinkDispatcher'
import { Photo } from './Picture'

/** A picture of the server that leads where its record says. `style` gives it its size. */
export const LinkedPhoto = ({ link, uri, style }: { link: JumpRecord; uri?: string; style: StyleProp<ViewStyle> }) => (
  <Pressable role="link" aria-label="广告" style={style} onPress={() => jumpDirection(link)}>
    <Photo uri={uri} style={styles.photo} />
  </Pressable>
)

const styles = StyleSheet.create({ photo: { flex: 1, borderRadius: SW(12) } })
