import { NativeModules } from 'react-native'

const host: { UMToastUtils?: { loadURLAndPhone(tag: string, phone: string): void } | null } = NativeModules

/** Tells a test build's own tools, where it has them, which server and which account are in use. */
export const loadURLAndPhone = (tag: string, phone: string) => host.UMToastUtils?.loadURLAndPhone(tag, phone)
