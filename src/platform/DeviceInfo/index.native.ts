import { nativeApplicationVersion } from 'expo-application'
import { modelName, supportedCpuArchitectures } from 'expo-device'
import type { DeviceInfo as Interface } from './types'

export const DeviceInfo: Interface = {
  getVersion: () => nativeApplicationVersion ?? '',
  getModel: () => modelName ?? '',
  supported64BitAbis: async () => (supportedCpuArchitectures ?? []).filter((abi) => abi.includes('64')),
}
