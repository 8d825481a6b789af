/*
 * Keeps texts in AsyncStorage; `multiGet` gives pairs of key and text, of which `get` passes on
 * the texts.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValue } from './types'

export const keyValue: KeyValue = {
  get: async (keys) => (await AsyncStorage.multiGet(keys)).map(([, text]) => text),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
}
