import { toDate } from '@/utils/ScreenUtils'

/** Whether that day or moment is over. Developers also write "待定" or "2027年底", which isn't. */
export const hasOpened = (opening_time = '') =>
  /^\d{4}\D\d{1,2}\D\d{1,2}/.test(opening_time) && toDate(opening_time).getTime() < Date.now()
