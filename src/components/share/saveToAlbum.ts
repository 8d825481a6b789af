import type { View } from 'react-native'
import { album } from '@/platform/album'
import { alert } from '@/platform/overlays'
import { system } from '@/platform/system'
import { askPermission } from '../dialogs/askPermission'

/** Whether pictures may be saved. An iPhone asks by itself, when the first one is. */
export const askForAlbum = async () => system !== 'android' || askPermission('photos')

export interface SaveEnds {
  /** The album has been handed the picture, before the user is told how that went. */
  handedOver?(): void
  /** The user has confirmed that it is there. */
  saved?(): void
}

/** A deed for `act`: saves what the view shows (give it `collapsable={false}`) and tells the user how it went. */
export async function saveToAlbum(view: View | null, { handedOver, saved }: SaveEnds = {}) {
  if (!view || !(await askForAlbum())) return
  const isSaved = await album.saveView(view).then(
    () => true,
    () => false,
  )
  handedOver?.()
  if (isSaved) alert('提示', '图片已保存到相册', [{ text: '好的', onPress: saved }])
  else alert('提示', '图片保存到相册失败', [{ text: '好的' }])
}
