import { tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { visit } from '@/hooks/visit'
import { NavigationService } from '@/router/NavigationService'
import { RealName } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { confirm } from './confirm'

/** Where the user proves what is missing, the name or only the face. */
const CHECKS = new Map<number, () => void>([
  [RealName.missing, () => NavigationService.navigate('Certification')],
  [RealName.noFace, () => NavigationService.navigate('FaceDetect', { type: 1 })], // closes once the face is recorded
])

/**
 * Within a deed: whether the user has proved their name. Whoever hasn't is asked to, as by `confirm`, and led to the
 * check; who comes back without is asked again, until they say no. Ends with nothing when the server doesn't tell.
 */
export async function proveName(...question: Parameters<typeof confirm>): Promise<boolean | undefined> {
  const answer = await CommonApi.getUserExamineStatusInfo<{ is_apply?: Id } | null>()
  if (answer.code !== 200) return void tellFailure(answer)
  const state = int(answer.data?.is_apply)
  const check = CHECKS.get(state)
  if (!check) return state === RealName.proved || undefined
  return (await confirm(...question)) && (await visit(check)) && proveName(...question)
}
