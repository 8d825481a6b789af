import { isOne, type Id } from '@/utils/values'

/** Whether an errand's goods are bought or only brought, in a word. */
export const errandTypeOf = ({ type }: { type?: Id }) => (isOne(type) ? '帮买' : '帮送')
