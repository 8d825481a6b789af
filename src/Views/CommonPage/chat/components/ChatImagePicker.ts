import { pick } from '../../../../components/upload/pick'
import { uploadInOrder } from '../../../../components/upload/uploadInOrder'

export interface ChatPicture {
  url: string
  /** In pixels. */
  width?: number
  height?: number
}

const MOST = 9

/** Has the user pick pictures and uploads them. `imageAdd` gets them in the order of selection, also after the page has closed. */
export async function pickChatPictures(imageAdd: (picture: ChatPicture) => void) {
  const files = await pick({ kind: 'image', most: MOST })
  if (files.length) await uploadInOrder(files, '1', (url, { width, height }) => url && imageAdd({ url, width, height }))
}
