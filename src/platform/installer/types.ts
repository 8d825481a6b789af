/** What tells an app from every other. */
export interface Identity {
  packageName: string
  /** The digests of the certificates that it is signed with. */
  certificates: string[]
}

/** What an Android phone does with package files. */
export interface Packages {
  /** Gives the file's path. Fails unless all of it has come. */
  download(url: string, onProgress: (bytes: number, total: number) => void): Promise<string>
  ownIdentity(): Promise<Identity>
  /** Fails for a file that is no package, or whose signature doesn't hold. */
  identityOf(path: string): Promise<Identity>
  install(path: string): void
}
