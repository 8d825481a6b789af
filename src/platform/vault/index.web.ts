import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { fromDatabase, inDatabase } from '../database.web'
import type { Vault } from './types'

let key: Promise<CryptoKey> | undefined

/** The browser keeps the key as a thing that can be used but not read out. */
async function loadKey() {
  const stored = () => fromDatabase<CryptoKey>('keys', ['storage'])
  const [found] = await stored()
  if (found) return found
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  // Another tab may have been faster: then its key holds for both.
  await inDatabase('keys', (keys) => keys.add(made, 'storage')).catch(() => {})
  return (await stored())[0] ?? made
}

export const vault: Vault = {
  async seal(text) {
    if (!crypto.subtle) return null // a page over plain http from another device
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await (key ??= loadKey()), utf8ToBytes(text))
    return bytesToHex(concatBytes(iv, new Uint8Array(sealed)))
  },
  async open(sealed) {
    const bytes = hexToBytes(sealed)
    const algorithm = { name: 'AES-GCM', iv: bytes.slice(0, 12) }
    return bytesToUtf8(
      new Uint8Array(await crypto.subtle.decrypt(algorithm, await (key ??= loadKey()), bytes.slice(12))),
    )
  },
}
