/*
 * Lays out linked advert pictures in a wrapping row, where the width of a picture decides how many
 * fit side by side.
 */
import { StyleSheet, View } from 'react-native'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import type { JumpRecord } from '../links/LinkDispatcher'
import { LinkedPhoto } from '../media/LinkedPhoto'

export interface AdvertPicture extends JumpRecord {
  ad_pic?: string
}

/** Advert pictures: `type` 1 one under another, 2 in pairs, 3 in threes. */
export function AdvertBlock({ type, list }: { type: Id; list?: AdvertPicture[] }) {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  // Type 1 reads index 0, type 3 index 2. Any other type gives undefined, and the box then stays
  // empty. On the open platform pairs are lower but equally wide.
  const size = [styles.whole, isOpenPlatform ? styles.flatHalf : styles.half, styles.third][int(type) - 1]
  return (
    <View style={styles.box}>
      {size &&
        listOf(list).map((advert, index) => <LinkedPhoto key={index} link={advert} uri={advert.ad_pic} style={size} />)}
    </View>
  )
}

const WIDTH = SW(690)
const GAP = SW(14)
/**
 * A row of n pictures has n - 1 gaps, so one gap is added before dividing and taken off again.
 * With 690 and 14, before scaling, pairs get 704 / 2 - 14 = 338 and threes 234 - 14 = 220.
 * Rounding down keeps the last picture from wrapping.
 */
const widthOf = (inRow: number) => Math.floor((WIDTH + GAP) / inRow) - GAP

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: WIDTH, flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  whole: { width: WIDTH, height: SW(160) },
  half: { width: widthOf(2), height: SW(160) },
  flatHalf: { width: widthOf(2), height: SW(120) },
  third: { width: widthOf(3), height: SW(202) },
})
