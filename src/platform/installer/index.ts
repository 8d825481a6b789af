import { packages } from './packages'
import type { Identity } from './types'

const isSame = (own: Identity, other: Identity) =>
  own.packageName === other.packageName &&
  own.certificates.length > 0 &&
  String([...own.certificates].sort()) === String([...other.certificates].sort())

export const ApkInstaller = {
  download: packages.download,

  /** Hands a package to the system, but only a version of this very app. Tells whether it was one. */
  async install(path: string) {
    const [own, other] = await Promise.all([packages.ownIdentity(), packages.identityOf(path).catch(() => null)])
    if (!other || !isSame(own, other)) return false
    packages.install(path)
    return true
  },
}
