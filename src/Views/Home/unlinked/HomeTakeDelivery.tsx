import { StyleSheet, View } from 'react-native'
import { LiveRoomChatList } from '@/components/lists/LiveRoomChatList'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** The rules of the live rooms, on the dark ground that the video gives them elsewhere. */
export default function HomeTakeDelivery() {
  return (
    <View style={[styles.page, { paddingTop: useStatusBarHeight() }]}>
      <LiveRoomChatList />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, paddingHorizontal: SW(20), backgroundColor: color.textGrayColor } })
