import { gcm } from '@noble/ciphers/aes.js'
import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { getRandomBytes } from 'expo-crypto'
import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store'
import type { Vault } from './types'

// The phone's protected store takes only small values: it holds the key, not what the key encrypts.
const KEY = 'storageKey'
let key: Uint8Array | undefined

async function loadKey() {
  const stored = await getItemAsync(KEY)
  if (stored) return (key = hexToBytes(stored))
  const made = getRandomBytes(32)
  // Readable while the phone is locked, too: a push message may start the app then.
  await setItemAsync(KEY, bytesToHex(made), { keychainAccessible: AFTER_FIRST_UNLOCK })
  return (key = made)
}

export const vault: Vault = {
  async seal(text) {
    const nonce = getRandomBytes(12)
    return bytesToHex(concatBytes(nonce, gcm(key ?? (await loadKey()), nonce).encrypt(utf8ToBytes(text))))
  },
  async open(sealed) {
    const bytes = hexToBytes(sealed)
    return bytesToUtf8(gcm(key ?? (await loadKey()), bytes.subarray(0, 12)).decrypt(bytes.subarray(12)))
  },
}
