import { StyleSheet, View } from 'react-native'
import { LiveRoomChatList } from '../../../components/lists/LiveRoomChatList'
import { useAppState } from '../../../store/useAppState'
import { color } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'

/** The rules of the live rooms, on the dark ground that the video gives them elsewhere. */
export default function HomeTakeDelivery() {
  const statusBarHeight = useAppState((state) => state.TopTabReducer.tabTitleData.statusBarHeight)
  return (
    <View style={[styles.page, { paddingTop: statusBarHeight || 25 }]}>
      <LiveRoomChatList />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, paddingHorizontal: SW(20), backgroundColor: color.textGrayColor } })
