import { isSame, listOf } from '@/utils/values'
import type { WorkFunctionNode } from './WorkFunctionPicker'

export const industriesIn = (tree: WorkFunctionNode[]) => tree.flatMap(({ children }) => listOf(children))

const is = (industry: WorkFunctionNode) => (other: WorkFunctionNode) =>
  isSame(other.specialty_id, industry.specialty_id)

export const isAmong = (industries: WorkFunctionNode[], industry: WorkFunctionNode) => industries.some(is(industry))

export const without = (industries: WorkFunctionNode[], industry: WorkFunctionNode) =>
  industries.filter((other) => !is(industry)(other))

/**
 * What is chosen after a press on an industry of the tree, in the tree's order. What a search has left out of the tree
 * stays chosen, before the others.
 */
export function toggled(chosen: WorkFunctionNode[], pressed: WorkFunctionNode, tree: WorkFunctionNode[]) {
  const shown = industriesIn(tree)
  const place = (industry: WorkFunctionNode) => shown.findIndex(is(industry))
  const now = isAmong(chosen, pressed) ? without(chosen, pressed) : [...chosen, pressed]
  return now.sort((a, b) => place(a) - place(b))
}
