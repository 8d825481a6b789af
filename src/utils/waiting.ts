import { $loading, $popRef } from '@/platform/overlays'

/** The app's waiting mark, a box with this text, or a mask that the screen draws itself. */
type Mark = typeof $loading | string | ((isWaiting: boolean) => void)

let waits = 0

function putUp(mark: Mark) {
  if (typeof mark === 'string') return $popRef.show({ skin: 'toast', icon: 'loading', opacity: 0, title: mark })
  if (typeof mark === 'function') {
    mark(true)
    return () => mark(false)
  }
  waits++
  mark.showLoading()
  return () => --waits || mark.hideLoading()
}

/** Shows that the app is busy for as long as the work takes, however it ends. */
export async function withWaiting<Result>(mark: Mark, work: () => Promise<Result>) {
  const takeDown = putUp(mark)
  try {
    return await work()
  } finally {
    takeDown()
  }
}
