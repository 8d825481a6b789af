/*
 * Downloads an APK into the cache and leaves identities and installing to the native module.
 */
import { applicationId } from 'expo-application'
import { File, Paths } from 'expo-file-system'
import { NativeModules } from 'react-native'
import type { Packages } from './types'

const host: { ApkInstaller?: Omit<Packages, 'download'> | null } = NativeModules

function installer() {
  if (!host.ApkInstaller) throw new Error('This build has no installer module')
  return host.ApkInstaller
}

export const packages: Packages = {
  async download(url, onProgress) {
    // The name is the same each time, so `idempotent` lets a new download replace the last one.
    const file = await File.downloadFileAsync(url, new File(Paths.cache, `${applicationId}.apk`), {
      idempotent: true,
      onProgress: ({ bytesWritten, totalBytes }) => onProgress(bytesWritten, totalBytes),
    })
    return file.uri.replace('file://', '')
  },
  // Async, so that a missing module rejects the promise instead of throwing at the caller.
  ownIdentity: async () => installer().ownIdentity(),
  identityOf: async (path) => installer().identityOf(path),
  install: (path) => installer().install(path),
}
