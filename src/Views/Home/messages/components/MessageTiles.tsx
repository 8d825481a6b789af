/*
 * Draws a band of tiles that scrolls sideways, each opening SystemMsg with its own id as
 * modular_type. While loading, five placeholders hold the room, ahead of any tiles passed in at
 * the same time. With nothing loading and no tiles it yields false, so not even the band's border
 * remains.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { ImgContent } from '@/components/basics/Placeholders'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { MenuTile } from '../../components/MenuTile'
import type { MessageTile } from '../tiles'

/** The ways to each line's system messages. While they load, their room is kept. */
export const MessageTiles = ({ tiles, isLoading }: { tiles: MessageTile[]; isLoading: boolean }) =>
  (isLoading || tiles.length > 0) && (
    <View style={styles.band}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {isLoading &&
          [1, 2, 3, 4, 5].map((place) => (
            <View key={place}>
              <ImgContent width={100} height={120} radius={20} />
            </View>
          ))}
        {tiles.map(({ id, title, icon, msgNum }) => (
          <Pressable key={id} role="link" onPress={() => NavigationService.navigate('SystemMsg', { modular_type: id })}>
            <MenuTile content={{ icon, iconStyle: { width: 80, height: 80 }, title, num: msgNum }} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )

/**
 * The row's least height is above the placeholders' 120, so the list below needn't move when tiles
 * of up to 210 replace them.
 */
const styles = StyleSheet.create({
  band: { borderBottomWidth: SW(20), borderColor: color.inputBackground },
  row: { minHeight: SW(210), alignItems: 'center', gap: SW(50), paddingHorizontal: SW(30) },
})
