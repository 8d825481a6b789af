/*
 * Draws a found circle post, whose card gets the `push` jump type.
 */
import { CirclePostCard, JumpType, type CirclePost } from '@/Views/MoxGroup'
import type { RowProps } from '../lines'

const PostRow = ({ record }: RowProps<CirclePost>) => <CirclePostCard groupInfo={record} jumpType={JumpType.push} />
export default PostRow
