// The institutions that publish, and who is signed in to their accounts.
import { randomInt } from 'node:crypto'
import type { From } from '../answers'
import { region } from '../region'
import type { User } from '../region/users'

export const authorities = () => region.companies.filter(({ kind }) => kind === 'institution')
type Authority = ReturnType<typeof authorities>[number]

/** Made at each start. */
export const accounts = authorities().map((authority) => ({
  authority,
  user_name: `gov${authority.id}`,
  password: String(randomInt(100_000, 1_000_000)),
}))

/** By the user's id. */
const signedIn = new Map<number, Authority>()

export const signIn = ({ id }: User, authority: Authority) => void signedIn.set(id, authority)
export const signOut = ({ id }: User) => void signedIn.delete(id)

/** To which account a user is signed in, whatever their app knows of it. */
export const signedInAs = ({ id }: User) => signedIn.get(id)

/** For whom this request acts: the account that it names counts only if its user is signed in there. */
export function accountOf(user: User | undefined, { governmentId }: From) {
  const authority = user && signedInAs(user)
  return authority?.id === governmentId ? authority : undefined
}
