import { ChatFromType, openChat } from '@/components/chat/openChat'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import type { RouteTable } from '@/router/routes'

/** Opens a chat about a house, or with whoever offers it. `homeFromType` of its `customData` says which. */
export function useHouseChat() {
  const act = useAction()
  return (chat: Omit<RouteTable['ChatPages'], 'fromType'>) =>
    act(async () => (await askLogin()) && openChat({ ...chat, fromType: ChatFromType.house }))
}
