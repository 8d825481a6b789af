import { useContext, useEffect, useEffectEvent, type ReactNode } from 'react'
import type { PressableProps } from 'react-native'
import type { LoadState } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { RowOfField } from './TextField'

/** What opens a picker. In a `FormRow` a press anywhere on the row is its own. */
export function RowButton({ onPress, ...props }: Omit<PressableProps, 'onPress'> & { onPress?(): void }) {
  const { buttons } = useContext(RowOfField)
  const press = useEffectEvent(() => onPress?.())
  useEffect(() => {
    const own = () => press()
    buttons?.add(own)
    return () => void buttons?.delete(own)
  }, [buttons])
  return <Pressable role="button" {...props} onPress={() => onPress?.()} />
}

/** The link at a row's end: "选择". */
export const RowLink = ({ onPress, children }: { onPress(): void; children: ReactNode }) => (
  <RowButton hitSlop={SH(20)} onPress={onPress}>
    <Text style={look.link}>{children}</Text>
  </RowButton>
)

/** Where choices of the server belong, `<RetryLink {...labels} />` says that they haven't come, and asks for them again. */
export const RetryLink = ({ state, reload }: { state: LoadState; reload(): void }) =>
  state === 'failed' && <RowLink onPress={reload}>加载失败，点此重试</RowLink>
