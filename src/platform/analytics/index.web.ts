/*
 * In the browser, events go to `report` with name and details unchanged.
 */
import { report } from '../localServer.web'
import type { Track } from './types'

export const onEventObject: Track = (event, details) => report(event, details)
