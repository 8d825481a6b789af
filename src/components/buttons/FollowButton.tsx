import { color } from '@/styles'
import { OutlinedPill } from './small'

interface Props {
  title: string
  /** Then it is grey, and a press ends that. */
  isFollowed: boolean
  onPress(): void
}

export const FollowButton = ({ isFollowed, ...button }: Props) => (
  <OutlinedPill {...button} tint={isFollowed ? color.textGrayColorTwo : undefined} />
)
