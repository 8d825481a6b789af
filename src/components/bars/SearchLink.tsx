import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Props {
  placeholder: string
  picture?: string
  onPress(): void
}

/** In the top row of a line's home. It only looks like a search field: a press opens the screen that searches. */
export const SearchLink = ({ placeholder, picture = '/home/search.png', onPress }: Props) => (
  <Pressable role="button" hitSlop={SW(10)} style={styles.search} onPress={() => onPress()}>
    <Icon picture={picture} width={30} />
    <Text numberOfLines={1} style={[look.body, styles.placeholder]}>
      {placeholder}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(12),
    height: SW(64),
    paddingHorizontal: SW(20),
    borderRadius: SW(32),
    // Shows the box on a white ground too.
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.placeholderColor,
    backgroundColor: color.white,
  },
  placeholder: { flexShrink: 1, color: color.textGrayColorTwo },
})
