import { useState } from 'react'
import { Pressable } from '@/platform/Pressable'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { Icon } from '../media/Picture'
import { Burst } from './Burst'

/** Among the actions of a detail's bottom bar. */
const LIKE = 2

export const LikeIcon = ({ isLiked, width = 38 }: { isLiked: boolean; width?: number }) => (
  <Icon picture={isLiked ? '/zorGroup/giveZan_ok.png' : '/zorGroup/giveZan.png'} width={width} />
)

/** The like button, which cheers when a like is given. Its host sends the request and changes the record. */
export function LikeBurst({ info, handleClick }: { info: { is_praise?: Id }; handleClick(kind: typeof LIKE): void }) {
  const [bursts, setBursts] = useState(0)
  const isLiked = isOne(info.is_praise)
  function press() {
    setBursts(isLiked ? 0 : bursts + 1)
    handleClick(LIKE)
  }
  return (
    <Pressable role="button" aria-label={isLiked ? '取消点赞' : '点赞'} hitSlop={SW(24)} style={button} onPress={press}>
      <LikeIcon isLiked={isLiked} />
      {bursts > 0 && <Burst key={bursts} onEnd={() => setBursts(0)} />}
    </Pressable>
  )
}

const button = { width: SW(38) }
