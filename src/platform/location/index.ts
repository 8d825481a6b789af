import { onMap } from './onMap'
import type { LocationReport } from './types'
import { watch } from './watch'

export { locationServices } from './watch'

let stop: (() => void) | undefined
const listeners = new Set<(report: LocationReport) => void>()

/** Finds the phone. There is one for the whole app: whoever starts or stops it does so for all who listen. */
export const locationClient = {
  start() {
    stop ??= watch((report) => {
      for (const listener of listeners) listener('errorCode' in report || report.isOnMap ? report : onMap(report))
    })
  },
  stop() {
    stop?.()
    stop = undefined
  },
  /** Returns the listener's removal. */
  onReport(listener: (report: LocationReport) => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
