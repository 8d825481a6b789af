import { HouseOptionApi } from '@/api/HouseOptionApi'
import { useLoad } from '@/hooks/useLoad'
import { int, type Id } from '@/utils/values'
import { HouseIdentity } from '../codes'
import { AgencyMine } from './AgencyMine'
import { AgentMine } from './AgentMine'
import type { Rights } from './tools'
import { UserMine } from './UserMine'

interface Identity extends Rights {
  user_identity: Id
  is_developer: Id
}

export interface MineProps extends Partial<Identity> {
  /** Asks again who the user is here. */
  refresh(): void
}

/** Most people here work for no agency, so that is the view until more is known. */
export default function HouseMine() {
  // Whoever has handed on their agency must no longer find its tools.
  const identity = useLoad(() => HouseOptionApi.userIdentity<Identity>(), [], { onReturn: true })
  const who = int(identity.data.user_identity ?? HouseIdentity.user)
  const known = { ...identity.data, refresh: identity.reload }
  return (
    <>
      {who === HouseIdentity.user && <UserMine {...known} />}
      {who === HouseIdentity.agent && <AgentMine {...known} />}
      {who === HouseIdentity.agency && <AgencyMine {...known} />}
    </>
  )
}
