import { steering } from '../localServer.web'
import type { Permission, Permissions } from './types'

// The browser asks by itself, at the moment the page uses the camera, the microphone or a file. What the app asks before
// that is granted, unless the page "/test" or the address refuses it: "?deny=camera,photos". Only of the position does
// the browser tell.
const deniedByAddress = new URLSearchParams(location.search).get('deny')?.split(',') ?? []

/** Some browsers go on saying "prompt" after the user has agreed. */
let hasAgreed = false

async function hasPosition() {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  return state === 'granted' || (state === 'prompt' && hasAgreed)
}

/** Asking for a position is the one way to the browser's question. The time counts from the user's answer. */
async function requestPosition() {
  hasAgreed = await new Promise<boolean>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      { maximumAge: Infinity, timeout: 1000 },
    ),
  )
  return hasAgreed
}

const granted = (byBrowser: () => Promise<boolean>) => async (permission: Permission) => {
  const { denied = [], position } = await steering()
  if ([...deniedByAddress, ...denied].includes(permission)) return false
  return permission !== 'location' || !!position || byBrowser()
}

export const permissions: Permissions = {
  has: granted(hasPosition),
  request: granted(requestPosition),
  openAppSettins() {},
}
