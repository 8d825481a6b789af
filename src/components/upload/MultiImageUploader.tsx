import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { showPictures } from '../media/showPictures'
import { Photo } from '../media/Picture'
import { mostOf, Tile, TileGrid, useTiles, type GridOptions } from './tiles'
import { usePictureUpload, type PictureOptions } from './usePictureUpload'

interface Props<Index> extends GridOptions, PictureOptions {
  /** Pictures that are stored already. */
  imageList?: string[]
  /** Tells the fields of one form apart: both callbacks get it. */
  index?: Index
  /** May be called several times before the next drawing, so append to the newest list. */
  imageAdd?(path: string, index: Index): void
  closeImg?(position: number, index: Index): void
  disableDel?: boolean
}

/** The picture field of a form: `<MultiImageUploader {...editing.pictures('imageList')} />`. */
export function MultiImageUploader<Index = undefined>(props: Props<Index>) {
  const { imageList, imageAdd, closeImg, disableDel, maxLength, numShow } = props
  const index = props.index as Index
  const { entries: images, append, remove } = useTiles(imageList)
  const { add, onTheirWay } = usePictureUpload(props, (path) => {
    append(path)
    imageAdd?.(path, index)
  })
  const room = mostOf(props) - images.length - onTheirWay
  const removing = (position: number) => ({
    label: `删除图片${position + 1}`,
    onPress() {
      remove(position)
      closeImg?.(position, index)
    },
  })

  return (
    <TileGrid
      count={images.length}
      maxLength={maxLength}
      numShow={numShow}
      adding={{ label: '添加图片', picture: '/home/upload_img.png', disabled: room < 1, onPress: () => add(room) }}
    >
      {images.map((uri, position) => (
        <Tile key={`${position} ${uri}`} removing={disableDel ? undefined : removing(position)}>
          <Pressable
            role="button"
            aria-label={`查看图片${position + 1}`}
            style={StyleSheet.absoluteFill}
            onPress={() => showPictures(images, position)}
          >
            <Photo uri={uri} style={StyleSheet.absoluteFill} />
          </Pressable>
        </Tile>
      ))}
    </TileGrid>
  )
}
