import { cbc } from '@noble/ciphers/aes.js'
import { utf8ToBytes } from '@noble/ciphers/utils.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { settings } from '@/config/settings'

const key = sha256(utf8ToBytes(settings.passPhrase))
const iv = utf8ToBytes(settings.ivText.slice(0, 16))

/**
 * The text encrypted so that only the server can read it, as Base64. Synchronous on purpose: were requests to wait for
 * their signatures, equal ones could overtake each other.
 */
export const sign = (text: string) => btoa(String.fromCharCode(...cbc(key, iv).encrypt(utf8ToBytes(text))))
