import { AppConfig } from '@/config/AppConfig'
import type { Id } from '@/utils/values'

/** The alias, and its type, by which the push service finds a user. */
export const aliasOf = (user_id: Id) => [String(user_id), AppConfig.IS_RELEASE ? 'release' : 'debug'] as const
