/*
 * Draws a round avatar beside a name of at most two lines, for the cards that show a user.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

export const CircleUserRow = ({ userInfo }: { userInfo: { user_pic?: string; user_name?: string } }) => (
  <View style={styles.row}>
    <Photo uri={userInfo.user_pic} name={userInfo.user_name} style={styles.avatar} />
    <Text numberOfLines={2} style={[look.heading, styles.name]}>
      {userInfo.user_name}
    </Text>
  </View>
)

/**
 * A radius of 52 is half of 104, which makes the avatar a circle. The appended `40` is a hex alpha
 * of about 25%, so `themeColor` has to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: SW(24) },
  avatar: {
    width: SW(104),
    height: SW(104),
    borderRadius: SW(52),
    borderWidth: SW(3),
    borderColor: `${color.themeColor}40`,
  },
  name: { flexShrink: 1 },
})
