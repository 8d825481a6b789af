import { Text } from '../../../../components/basics/Text'
import { SmallButton } from '../../../../components/buttons/small'
import { Icon } from '../../../../components/media/Picture'
import { look } from '../../../../styles'

export const RemoveButton = ({ onPress }: { onPress(): void }) => (
  <SmallButton onPress={onPress}>
    <Icon picture="/zorGroup/delIcon.png" width={28} height={30} />
    <Text style={look.hint}>移除</Text>
  </SmallButton>
)
