import { useRef, useState } from 'react'
import type { View } from 'react-native'
import { useAction } from '@/hooks/useAction'
import type { LoadState } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { saveToAlbum, type SaveEnds } from './saveToAlbum'

interface Options extends SaveEnds {
  /** Of what its QR code waits for, as `useLoad` tells it. */
  state: LoadState
  isReloading: boolean
  reload(): void
  /** The code's picture, once the server has made it. */
  uri?: string
  hasNoCode?: boolean
}

/** A poster: `save` brings its `view` to the album, but not before the `qrCode` shows, or it would lead nobody anywhere. */
export function usePoster({ state, isReloading, reload, uri, hasNoCode, ...ends }: Options) {
  const view = useRef<View>(null)
  const act = useAction()
  const [picture, setPicture] = useState<'shown' | 'lost'>()

  function save() {
    if (hasNoCode || picture === 'shown') return act(() => saveToAlbum(view.current, ends))
    if (state !== 'loading' && (!uri || picture === 'lost')) {
      setPicture(undefined)
      reload()
    }
    toast('二维码生成中，请稍后再试')
  }

  return {
    view,
    save,
    // Android also tells of an image without an address that it has loaded, and a lost one loads again only as a new one.
    qrCode:
      uri && !isReloading
        ? { uri, onError: () => setPicture('lost'), onLoadEnd: () => setPicture((end) => end ?? 'shown') }
        : {},
  }
}
