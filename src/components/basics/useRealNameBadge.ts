import { quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { RealName } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { AUTH_BADGES, type ProfileProps } from './Profile'

/** For the user's own `Profile`: whether they have proved their name. There is none until that is known. */
export function useRealNameBadge(picture: string, unproved = AUTH_BADGES.get(2)): ProfileProps['badge'] {
  const options = { when: useIsSignedIn(), onReturn: true }
  const check = useLoad(() => quietly(() => CommonApi.getUserExamineStatusInfo<{ is_apply: Id }>()), [], options)
  if (check.state !== 'ready') return
  return int(check.data.is_apply) === RealName.proved ? { picture, 'aria-label': '已实名' } : unproved
}
