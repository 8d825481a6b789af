import { tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { confirm } from '@/components/dialogs/confirm'
import { askLogin } from '@/hooks/askLogin'
import { NavigationService } from '@/router/NavigationService'
import { asker } from '@/router/screens'
import { int, type Id } from '@/utils/values'
import { isShopkeeper, type UserProfile } from '../../centre/menus'

/**
 * Within a deed that only shopkeepers may do: whether the user is one, and still waits for it. Anybody else is offered to
 * apply.
 */
export async function askShopkeeper() {
  const screen = asker()
  if (!(await askLogin())) return false
  const answer = await CommonApi.userInfo<Partial<UserProfile> | null>({})
  if (answer.code !== 200) return void tellFailure(answer)
  if (isShopkeeper(answer.data ?? {})) return screen.isOnTop()
  const buttons = { cancleText: '再看看', sureText: '去申请' }
  if (await confirm('此活动仅“掌柜”身份可参与，是否现在去申请成为掌柜？', buttons))
    NavigationService.navigate('ApplyShopkeeper')
  return false
}

const EVERYBODY = 2

/** The same for a promotion, whose `join_type` may let everybody take part. */
export const askToTakePart = async (join_type?: Id) => int(join_type) === EVERYBODY || askShopkeeper()
