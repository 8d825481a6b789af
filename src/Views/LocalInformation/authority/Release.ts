import type { DetailBlock } from '@/components/media/DetailBlockItem'
import type { Id } from '@/utils/values'

/** What an authority account publishes, as its editor gets and sends it. */
export interface Release {
  information_name: string
  /** Its cover. */
  information_pic: string
  information_video?: string
  /** The video's cover. */
  video_pic?: string
  information_detail: DetailBlock[]
  /** 1: readers may comment. */
  is_review: Id
}

/** In place of an id. */
export const NEW = -1
