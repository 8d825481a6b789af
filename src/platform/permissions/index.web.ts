import type { Permission, Permissions } from './types'

// The browser asks by itself, at the moment the page uses the camera or the position. What the app asks before that
// is granted, unless the address names it: "?deny=camera,photos" shows the app to a user who refuses.
const denied = new URLSearchParams(location.search).get('deny')?.split(',') ?? []
const granted = async (permission: Permission) => !denied.includes(permission)

export const permissions: Permissions = { has: granted, request: granted, openAppSettins() {} }
