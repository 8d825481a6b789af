import { twoDigits } from '@/utils/ScreenUtils'

/** Whole minutes, from the largest unit that there is: 1天01小时00分钟, 01小时11分钟, 09分钟. */
export function timeLeft(seconds: number) {
  const days = Math.floor(seconds / 86400)
  const hours = `${twoDigits(Math.floor(seconds / 3600) % 24)}小时`
  const minutes = `${twoDigits(Math.floor(seconds / 60) % 60)}分钟`
  if (days) return `${days}天${hours}${minutes}`
  return seconds >= 3600 ? hours + minutes : minutes
}
