import { useState } from 'react'
import { present } from '@/hooks/present'
import { permissions } from '@/platform/permissions'
import type { Permission } from '@/platform/permissions/types'
import { system } from '@/platform/system'
import { keepAsker } from '@/router/screens'
import { PermissionPrompt, PermissionPromptKind } from './PermissionPrompt'

/** Of their refusal the caller tells. */
const TOLD_BY_CALLERS: Permission[] = ['camera', 'microphone']

/**
 * Whether the app may use it, asking the user if need be. On Android the prompt says why meanwhile, and after a refusal
 * offers the settings. Of any refusal on an iPhone the caller tells. It never rejects.
 */
export async function askPermission(permission: Permission) {
  if (await keepAsker(permissions.has(permission).catch(() => false))) return true
  const request = permissions.request(permission).catch(() => false)
  if (system === 'ios') return keepAsker(request)

  const isGranted = await present<boolean>((answer) => {
    void request.then(answer)
    return <Reason permission={permission} />
  }, false)
  if (isGranted || TOLD_BY_CALLERS.includes(permission)) return isGranted

  const type = PermissionPromptKind[permission]
  return present<boolean>(
    (answer) => <PermissionPrompt modalVisible tipDialogVisible type={type} clickCancel={() => answer(false)} />,
    false,
  )
}

/** Putting it away is no answer: that comes from the system. */
function Reason({ permission }: { permission: Permission }) {
  const [isShown, setIsShown] = useState(true)
  const type = PermissionPromptKind[permission]
  return <PermissionPrompt modalVisible={isShown} type={type} clickCancel={() => setIsShown(false)} />
}
