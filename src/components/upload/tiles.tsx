import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { PictureButton } from '../buttons/PictureButton'

const SIDE = 196

export interface GridOptions {
  /** 9, unless it says otherwise. */
  maxLength?: number
  /** Shows "3/9". */
  numShow?: boolean
}

export const mostOf = ({ maxLength }: GridOptions) => maxLength || 9

/** What the tiles show. The caller's list is taken over while there are none, as when an edited record comes late. */
export function useTiles<Entry>(given?: Entry[]) {
  const [entries, setEntries] = useState([...(given ?? [])])
  const [seen, setSeen] = useState(given)
  if (given !== seen) {
    setSeen(given)
    if (given?.length && !entries.length) setEntries([...given])
  }
  return {
    entries,
    append: (entry: Entry) => setEntries((before) => [...before, entry]),
    remove: (position: number) => setEntries((before) => before.filter((_, i) => i !== position)),
  }
}

interface GridProps extends GridOptions {
  count: number
  adding: { label: string; picture: string; disabled: boolean; onPress(): void }
  children: ReactNode
}

/** The tile that adds, while there is room, then the others. */
export const TileGrid = ({ count, adding, children, ...options }: GridProps) => (
  <View style={styles.field}>
    <View style={styles.grid}>
      {count < mostOf(options) && <PictureButton {...adding} width={SIDE} style={styles.tile} />}
      {children}
    </View>
    {options.numShow && (
      <Text style={look.hint}>
        {count}/{mostOf(options)}
      </Text>
    )}
  </View>
)

interface TileProps {
  removing?: { label: string; onPress(): void }
  children: ReactNode
}

export const Tile = ({ removing, children }: TileProps) => (
  <View style={styles.tile}>
    {children}
    {removing && <PictureButton {...removing} picture="/home/imgClose.png" style={styles.remove} />}
  </View>
)

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'flex-start' },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: SW(16) },
  tile: {
    width: SW(SIDE),
    height: SW(SIDE),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SW(16),
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
  },
  remove: { position: 'absolute', top: SW(4), right: SW(4) },
})
