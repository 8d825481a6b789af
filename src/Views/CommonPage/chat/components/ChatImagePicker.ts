import { pick } from '@/components/upload/pick'
import { uploadInOrder } from '@/components/upload/uploadInOrder'
import type { ChatPicture } from '../message'

const MOST = 9

/** Picks and uploads. `imageAdd` gets the pictures in the order of selection, also after the page has closed. */
export async function pickChatPictures(imageAdd: (picture: ChatPicture) => void) {
  const files = await pick({ kind: 'image', most: MOST })
  if (files.length) await uploadInOrder(files, '1', (url, { width, height }) => url && imageAdd({ url, width, height }))
}
