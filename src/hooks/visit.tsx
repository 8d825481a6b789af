import { NavigationService } from '@/router/NavigationService'
import { checkIsLogin } from '@/utils/CommonUtils'
import { present } from './present'
import { useOnReturn } from './useScreen'

/**
 * Within a deed: opens other screens, and ends when the user is back on the one that asks, however they got there. It
 * ends with false if that has gone meanwhile.
 */
export function visit(open: () => void) {
  const isBack = present<boolean>((end) => <Return onReturn={() => end(true)} />, false)
  open()
  return isBack
}

/** Shows a guest the login, and ends with whether they have signed in: for what is then theirs to see. */
export async function visitLogin() {
  await visit(() => NavigationService.navigate('HomeLogin'))
  return checkIsLogin()
}

/** Stands among the questions of the screen, so no waiting mark greets the user. */
function Return({ onReturn }: { onReturn(): void }) {
  useOnReturn(onReturn)
  return null
}
