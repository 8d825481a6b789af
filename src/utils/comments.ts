import type { Id } from './values'

export interface Author {
  user_id?: Id
  user_pic?: string
  user_name?: string
  review_time?: string
}

/** What comments and replies have in common. */
export interface Remark extends Author {
  review_id: Id
  /** 1: the author has a page of his own. */
  user_type?: Id
  user_name: string
  review_content: string
  /** 1: shown, else hidden. At -1 a reply's author can't delete it. */
  status?: Id
  is_praise: Id
  praise_num: Id
}

export interface Reply extends Remark {
  to_user_name: string
}

/** So many replies the server sends at once. */
export const REPLY_PAGE = 10

export interface Comment extends Remark {
  /** It comes with its first page of replies. */
  review_review?: Reply[]
}
