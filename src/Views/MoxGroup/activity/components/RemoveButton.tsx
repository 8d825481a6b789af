/*
 * A remove button with a fixed title and icon; the caller supplies the action.
 */
import { SignButton } from '@/components/buttons/small'

export const RemoveButton = ({ onPress }: { onPress(): void }) => (
  <SignButton title="移除" picture="/zorGroup/delIcon.png" onPress={onPress} />
)
