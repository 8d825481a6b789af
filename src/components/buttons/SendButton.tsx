import { SH, SW } from '@/utils/ScreenUtils'
import { RoundButton } from './RoundButton'

/** Of the button and of the field beside it. */
export const SEND_HEIGHT = SH(72)

/** At the right of a bar in which one writes a comment or a message. */
export const SendButton = ({ onPress }: { onPress(): void }) => (
  <RoundButton title="发送" btnWidth={SW(128)} btnHeight={SEND_HEIGHT} textSize={28} sure={onPress} />
)
