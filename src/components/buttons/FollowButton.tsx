import { color } from '../../styles'
import { OutlinedPill } from './small'

interface Props {
  title: string
  /** A press ends it. */
  isFollowed: boolean
  onPress(): void
}

export const FollowButton = ({ isFollowed, ...button }: Props) => (
  <OutlinedPill {...button} tint={isFollowed ? color.textGrayColorTwo : undefined} />
)
