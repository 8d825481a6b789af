import { ScrollView, StyleSheet, View } from 'react-native'
import { ImgContent } from '../../../../components/basics/Placeholders'
import { Text } from '../../../../components/basics/Text'
import { Icon } from '../../../../components/media/Picture'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { color, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import type { MessageTile } from '../tiles'
import { UnreadPill } from './UnreadPill'

/** The ways to each line's system messages. While they load, their room is kept. */
export const MessageTiles = ({ tiles, isLoading }: { tiles: MessageTile[]; isLoading: boolean }) =>
  (isLoading || tiles.length > 0) && (
    <View style={styles.band}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {isLoading && [1, 2, 3, 4, 5].map((place) => <View key={place}>{ImgContent(100, 120, 20)}</View>)}
        {tiles.map(({ id, title, icon, msgNum }) => (
          <Pressable
            key={id}
            role="link"
            style={styles.tile}
            onPress={() => NavigationService.navigate('SystemMsg', { modular_type: id })}
          >
            <Icon picture={icon} width={80} />
            <Text style={look.secondary}>{title}</Text>
            <UnreadPill count={msgNum} style={styles.pill} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )

const styles = StyleSheet.create({
  band: { borderBottomWidth: SW(20), borderColor: color.inputBackground },
  row: { minHeight: SW(200), alignItems: 'center', gap: SW(50), paddingHorizontal: SW(30) },
  tile: { minWidth: SW(100), alignItems: 'center', gap: SW(20) },
  pill: { position: 'absolute', top: -SW(10), left: '50%', marginLeft: SW(18) },
})
