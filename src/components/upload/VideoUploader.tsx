import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import { uploadVideo } from '@/api/client/upload'
import { useHoldForm } from '@/hooks/uploads'
import { useLatest } from '@/hooks/useLatest'
import { useScreen } from '@/hooks/useScreen'
import type { PickedFile } from '@/platform/picker/types'
import { askFor } from '@/router/screens'
import { look } from '@/styles'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { askUploadAgain } from './askUploadAgain'
import { pick } from './pick'
import { Tile, TileGrid, useTiles, type GridOptions } from './tiles'

export interface VideoEntry {
  file_path?: string
  /** The cover. */
  video_pic: string
}

interface Props extends GridOptions {
  /** Videos that are stored already. */
  videoList?: VideoEntry[]
  videoAdd?(path: string, video_pic: string): void
  closeVideo?(position: number): void
}

/** The video field of a form, one upload at a time: `<VideoUploader {...editing.videos('videoList')} />`. */
export function VideoUploader({ videoList, videoAdd, closeVideo, ...options }: Props) {
  const { entries, append, remove } = useTiles(videoList)
  const [percent, setPercent] = useState<number>()
  const isRunning = percent !== undefined
  const running = useRef<AbortController>(undefined)
  const cancel = () => running.current?.abort()
  const added = useLatest(videoAdd)
  const screen = useScreen()
  useHoldForm(isRunning)
  useEffect(() => cancel, [])

  async function add() {
    const [file] = await askFor(screen, () => pick({ kind: 'video' }))
    if (file) await send(file)
  }
  async function send(file: PickedFile): Promise<void> {
    const { signal } = (running.current = new AbortController())
    setPercent(0)
    const answer = await answerOf(uploadVideo(file, { signal, onProgress: setPercent }))
    setPercent(undefined)
    if (signal.aborted) return
    if (answer?.code !== 200 || !answer.data?.path) return (await askUploadAgain(screen)) ? send(file) : undefined
    const video_pic = String(answer.data.video_pic ?? '')
    append({ file_path: answer.data.path, video_pic })
    added.current?.(answer.data.path, video_pic)
  }
  const removing = (position: number) => ({
    label: `删除视频${position + 1}`,
    onPress() {
      remove(position)
      closeVideo?.(position)
    },
  })

  return (
    <TileGrid
      {...options}
      count={entries.length}
      adding={{ label: '添加视频', picture: '/home/upload_video.png', disabled: isRunning, onPress: add }}
    >
      {entries.map(({ video_pic }, position) => (
        <Tile key={`${position} ${video_pic}`} removing={removing(position)}>
          <Photo uri={video_pic} style={StyleSheet.absoluteFill} />
          <Icon picture="/LocalInformation/videoPlay.png" width={48} />
        </Tile>
      ))}
      {isRunning && (
        <Tile removing={{ label: '取消上传', onPress: cancel }}>
          {/* When all has been sent, the server still has to make the cover. */}
          <Text style={look.secondary}>{Math.min(percent, 99)}%</Text>
        </Tile>
      )}
    </TileGrid>
  )
}
