// How far each user has come in proving who they are. Every answer about that is derived from here.
import { photo } from '../pictures/photo'
import type { Role, User } from '../region/users'

export interface Identity {
  user_name: string
  user_card: string
  positive_card: string
  reverse_card: string
  hasFace: boolean
}

export const identities = new Map<number, Identity>()

const UNPROVED: Role[] = ['buyer', 'jobSeeker', 'newAgent']

/** 霍小亮 has sent his papers, but not shown his face. */
const FACELESS = 1011

/** Most of who earns money on the platform has proved their name. The number is of no real district. */
function sampleIdentity({ id, name, role }: User): Identity | undefined {
  if (id !== FACELESS && (!role || UNPROVED.includes(role as Role))) return
  return {
    user_name: name,
    user_card: `99010119850612${id}`,
    positive_card: photo('身份证人像面', id),
    reverse_card: photo('身份证国徽面', id),
    hasFace: id !== FACELESS,
  }
}

/** Nothing until the user has sent their data. */
export const identityOf = (user: User) => identities.get(user.id) ?? sampleIdentity(user)

/** The `is_auth` of every profile: 1 only once the face is recorded, so that an unfinished check can be taken up again. */
export const isAuthOf = (user: User) => (identityOf(user)?.hasFace ? 1 : 2)
