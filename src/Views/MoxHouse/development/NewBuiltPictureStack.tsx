import { StyleSheet } from 'react-native'
import { Icon, Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'

export interface PictureRecord {
  pic?: string
}

interface Props {
  title: string
  list?: PictureRecord[]
  /** How many there are. */
  length: Id
}

/** A tile with the first picture or the first four. A tap opens them all. */
export function NewBuiltPictureStack({ title, list, length }: Props) {
  const pictures = listOf(list).flatMap(({ pic }) => pic || [])
  const isPile = int(length) > 1
  return (
    <Pressable
      role="button"
      aria-label={title}
      disabled={!pictures.length}
      style={styles.tile}
      onPress={() => showPictures(pictures)}
    >
      {pictures.slice(0, isPile ? 4 : 1).map((uri, at) => (
        <Photo key={at} uri={uri} style={isPile ? styles.quarter : styles.whole} />
      ))}
      {!pictures.length && <Icon picture="/common/notFound.png" width={182} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'space-between',
    width: SW(210),
    height: SW(210),
    padding: SW(14),
    borderRadius: SW(12),
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  quarter: { width: SW(84), height: SW(84), borderRadius: SW(8) },
  whole: { width: SW(182), height: SW(182), borderRadius: SW(8) },
})
