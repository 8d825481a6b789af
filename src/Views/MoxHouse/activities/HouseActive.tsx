/*
 * Offers the kinds of activities as tiles and opens the list for the one pressed. The tiles are
 * fixed in KINDS, and nothing is fetched here. The search bar sets the search text, and each
 * change filters the tiles by name, down to an empty view when none fits.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SearchBar } from '@/components/bars/SearchBar'
import { EmptyView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { ActivityKind } from './codes'

const PICTURES = '/MoxHouse/houseActive'
/**
 * The type goes to HouseActiveList as its route parameter and from there into the request, so it
 * has to be an ActivityKind.
 */
const KINDS = [
  { type: ActivityKind.viewing, name: '看房团', picture: `${PICTURES}/seeHouse.png` },
  { type: ActivityKind.decoration, name: '装修会', picture: `${PICTURES}/zhuanxiu.png` },
  { type: ActivityKind.leasing, name: '租赁会', picture: `${PICTURES}/zulin.png` },
]

/** The kinds of activities. */
export default function HouseActive() {
  const [search, setSearch] = useState('')
  // A substring match on the trimmed text: 会 keeps 装修会 and 租赁会 but not 看房团, and nothing but spaces
  // keeps all three.
  const found = KINDS.filter(({ name }) => name.includes(search.trim()))
  // With taps set to handled, a tile reacts while the keyboard is open; otherwise the first tap
  // would just close the keyboard.
  return (
    <>
      <SearchBar searchTo={setSearch} />
      <ScrollView contentContainerStyle={styles.tiles} keyboardShouldPersistTaps="handled">
        {found.map(({ type, name, picture }) => (
          <Pressable
            key={type}
            role="link"
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
            onPress={() => NavigationService.navigate('HouseActiveList', { type })}
          >
            <Icon picture={`${PICTURES}/houseActiveBg.png`} width={604} height={174} style={StyleSheet.absoluteFill} />
            <Icon picture={picture} width={90} />
            <Text style={styles.name}>{name}</Text>
            <Icon picture={`${PICTURES}/enterInfo.png`} width={16} height={26} />
          </Pressable>
        ))}
        {!found.length && <EmptyView />}
      </ScrollView>
    </>
  )
}

/**
 * A tile is as large as its background picture, 604 by 174.
 */
const styles = StyleSheet.create({
  tiles: { alignItems: 'center', gap: SW(60), paddingVertical: SH(80) },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(40),
    width: SW(604),
    height: SW(174),
    paddingHorizontal: SW(60),
  },
  pressed: { opacity: 0.8 },
  name: { flex: 1, fontSize: ST(36), color: color.white },
})
