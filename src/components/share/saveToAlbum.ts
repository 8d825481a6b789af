import type { View } from 'react-native'
import { album } from '../../platform/album'
import { alert } from '../../platform/overlays'
import { system } from '../../platform/system'
import { askPermission } from '../dialogs/askPermission'

/** Whether pictures may be saved. An iPhone asks by itself, when the first one is. */
export const askForAlbum = async () => system !== 'android' || askPermission('photos')

/**
 * A deed for `act`: saves what the view shows (give it `collapsable={false}`) and tells the user how it went. `saved` is
 * called when they confirm that it did.
 */
export async function saveToAlbum(view: View | null, saved?: () => void) {
  if (!view || !(await askForAlbum())) return
  await album.saveView(view).then(
    () => alert('提示', '图片已保存到相册', [{ text: '好的', onPress: saved }]),
    () => alert('提示', '图片保存到相册失败', [{ text: '好的' }]),
  )
}
