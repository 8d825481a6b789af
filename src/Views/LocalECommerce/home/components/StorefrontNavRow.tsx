import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface Props {
  navList: { id: Id; imgUrl: string; title: string }[]
  jumpToPage(id: Id): void
}

/** One row of round pictures that lead somewhere. */
export const StorefrontNavRow = ({ navList, jumpToPage }: Props) => (
  <View style={styles.row}>
    {navList.map(({ id, imgUrl, title }) => (
      <Pressable key={id} role="link" style={styles.item} onPress={() => jumpToPage(id)}>
        <Photo uri={imgUrl} style={styles.picture} />
        <Text numberOfLines={1} style={look.secondary}>
          {title}
        </Text>
      </Pressable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SW(30), paddingTop: SW(30) },
  item: { alignItems: 'center', gap: SW(10), width: SW(104) },
  picture: { width: SW(96), height: SW(96), borderRadius: SW(48) },
})
