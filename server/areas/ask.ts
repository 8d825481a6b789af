import { handlerOf, TopLevel } from '../answers'
import { sampleUser, type Role } from '../region/users'

/** For tests: what an operation answers a sample user, or a guest, without a request. */
export function ask(role: Role | undefined, { path }: { path: string }, fields = {}) {
  const answer = handlerOf(path)!(fields, role && sampleUser(role), {})
  return answer instanceof TopLevel ? answer.fields : answer
}
