import { look } from '@/styles'
import { sizeWithin, ST } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'

interface Props {
  amount?: Id
  /** The width of a narrow place, in design units: a long price grows smaller there. */
  room?: number
}

/** An amount as the server gave it, its sign and its fraction smaller than the yuan. */
export function Price({ amount, room = Infinity }: Props) {
  const text = String(amount ?? '')
  const [yuan, fraction] = text.split('.')
  const fontSize = sizeWithin(room - SIGN, text.length, 36)
  return (
    <Text numberOfLines={1} style={[look.price, { fontSize }]}>
      <Text style={{ fontSize: Math.min(ST(SIGN), fontSize) }}>￥</Text>
      {yuan}
      {!!fraction && <Text style={{ fontSize: Math.min(ST(26), fontSize) }}>.{fraction}</Text>}
    </Text>
  )
}

const SIGN = 22
