/*
 * Picks a prize at random, then lets a light run around the ring until it stops on that cell.
 * While `useWalk` has a `count` the light follows it, and otherwise it rests on `won`. The caller
 * hears the position only when the walk has ended.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { color, look } from '@/styles'
import { Text } from '../basics/Text'
import { PictureButton } from '../buttons/PictureButton'
import { Icon } from '../media/Picture'
import { randomBelow, Ring, RING_SIZE, ringStyles, useWalk } from './ring'

/** Each lap ends with a tick in which nothing is lit. */
const LAP = RING_SIZE + 1

/** A draw that the phone decides by itself. The winning cell stays lit. */
export function LuckyDrawGrid({ getActiveIndex }: { getActiveIndex(position: number): void }) {
  const { count, walk } = useWalk(40)
  const [won, setWon] = useState<number>()
  const lit = count === undefined ? won : count % LAP

  function handleBegin() {
    // A walk starts at 0, so a plain truth test would let a second press through on its first
    // tick.
    if (count !== undefined) return
    const prizeId = randomBelow(RING_SIZE)
    // Four to eight laps of nine ticks, then on to the prize. For prize 3 after four laps that is
    // 36 + 3 = 39, and 39 % 9 lights cell 3. Prize 0 takes one more whole lap: 36 + 9 = 45, and 45
    // % 9 is 0.
    walk(LAP * (4 + randomBelow(5)) + (prizeId || LAP), () => {
      setWon(prizeId)
      getActiveIndex(prizeId)
    })
  }

  return (
    <Ring
      cell={(position) => (
        <View style={[ringStyles.cell, { backgroundColor: position === lit ? color.yellow : '#BFF6FF' }]}>
          <Icon picture="/common/redPaper.png" width={80} height={90} />
          <Text style={look.secondary}>{position}元现金红包</Text>
        </View>
      )}
      middle={
        <PictureButton
          label="开始"
          picture="/common/drawStart.png"
          width={120}
          style={ringStyles.cell}
          onPress={handleBegin}
        />
      }
    />
  )
}
