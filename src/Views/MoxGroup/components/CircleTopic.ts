import type { Id } from '@/utils/values'

export interface CircleTopic {
  id: Id
  topic_name: string
  topic_pic?: string
  topic_desc?: string
  read_num?: Id
  /** Shown as its discussions. */
  focus_num?: Id
}
