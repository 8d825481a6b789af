export { JumpType } from './codes'
export type { CirclePost } from './components/CirclePost'
export { CirclePostCard } from './components/CirclePostCard'
