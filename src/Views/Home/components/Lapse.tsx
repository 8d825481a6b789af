import type { StyleProp, TextStyle } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Text } from '@/components/basics/Text'
import { useCountdown } from '@/hooks/useCountdown'
import { look } from '@/styles'
import { formatTimestamp } from '@/utils/CommonUtils'
import type { Id } from '@/utils/values'

interface Props {
  /** The server's record, with the seconds that are left. */
  of: { expire_time?: Id }
  style?: StyleProp<TextStyle>
}

/** How long somebody whom the user has brought to the platform still earns them something. */
export function Lapse({ of, style }: Props) {
  const seconds = useCountdown(deadlineOf(of, 'expire_time'))
  return <Text style={[look.hint, style]}>{seconds ? `${formatTimestamp(seconds)}后失效` : '已失效'}</Text>
}
