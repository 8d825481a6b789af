import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { jumpDirection, type JumpRecord } from '../links/LinkDispatcher'
import { Photo } from './Picture'

export interface Advert extends JumpRecord {
  /** Its pictures are 1 wide, 2 wide and flat, 3 three in a row. */
  ad_type?: Id
  file_path?: string[]
}

/** A row of a list that has adverts between its rows. */
export type OrAdvert<Row> = Row & Advert & { is_ad?: Id }

/** An advert between the rows of a list. Its clicks are counted. */
export function AdvertItem({ advertiseItem, style }: { advertiseItem: Advert; style?: StyleProp<ViewStyle> }) {
  const layout = LAYOUTS.get(int(advertiseItem.ad_type))
  const open = () => jumpDirection(Object.assign(advertiseItem, { ad_click_type: 1 }))
  return (
    <View style={[styles.place, style]}>
      {layout && (
        <Pressable role="link" aria-label="广告" style={layout.box} onPress={open}>
          {listOf(advertiseItem.file_path).map((uri, index) => (
            <Photo key={index} uri={uri} style={[styles.picture, layout.picture]} />
          ))}
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: SW(30) },
  column: { gap: SW(10) },
  // Sizes are rounded up, so only their own sum is sure to hold three.
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(15), width: 3 * SW(218) + 2 * SW(15) + 1 },
  picture: { borderRadius: SW(12) },
})

const LAYOUTS = new Map([
  [1, { box: styles.column, picture: { width: SW(690), height: SW(208) } }],
  [2, { box: styles.column, picture: { width: SW(690), height: SW(160) } }],
  [3, { box: styles.grid, picture: { width: SW(218), height: SW(202) } }],
])
