import { expo } from '../../../app.json'
import type { DeviceInfo as Interface } from './types'

export const DeviceInfo: Interface = {
  getVersion: () => expo.version,
  getModel: () => navigator.userAgent,
  supported64BitAbis: async () => [],
}
