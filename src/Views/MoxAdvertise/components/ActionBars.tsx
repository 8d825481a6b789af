/*
 * Builds the two bars that stand under a detail. They hold no state and do nothing themselves: a
 * press hands an `ActionBarCode` to `handleClick`, and the page around them acts on it. The
 * exception is `main`, which brings its own `onPress`.
 */
import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import type { JoinedButton } from '@/components/buttons/JoinedButtons'
import { t } from '@/i18n'
import { color } from '@/styles'
import type { Id } from '@/utils/values'
import { ActionBarCode, type ActionCode } from '../codes'

interface Props {
  is_collect?: Id
  handleClick(code: ActionCode): void
}

interface JobProps extends Props {
  /**
   * Left out, the share sign is shown.
   */
  hidesShare?: boolean
  /** The last button. */
  main: JoinedButton
}

const Share = ({ handleClick }: Props) => (
  <BarSign title={t('share')} picture="/zorGroup/share.png" onPress={() => handleClick(ActionBarCode.share)} />
)

const Collect = ({ is_collect, handleClick }: Props) => (
  <CollectSign is_collect={is_collect} onPress={() => handleClick(ActionBarCode.collect)} />
)

/**
 * Gives a plain object and not an element, because `DetailBar` takes its buttons as data. Both
 * bars put it first, so a change here reaches both.
 */
const chatButton = (handleClick: Props['handleClick']): JoinedButton => ({
  title: '在线聊聊',
  ground: color.orange,
  onPress: () => handleClick(ActionBarCode.chat),
})

/** Under lasting jobs, and under the résumés of who looks for one. */
export const JobActionBar = ({ hidesShare, main, ...props }: JobProps) => (
  <DetailBar buttons={[chatButton(props.handleClick), main]}>
    {!hidesShare && <Share {...props} />}
    <Collect {...props} />
    <BarSign
      title="电话聊聊"
      picture="/MoxAdvertise/home/telIcon.png"
      onPress={() => props.handleClick(ActionBarCode.phone)}
    />
  </DetailBar>
)

/** Under part-time work, where there is nothing to deliver and nobody to invite. */
export const ContactActionBar = (props: Props) => (
  <DetailBar
    buttons={[
      chatButton(props.handleClick),
      { title: '电话聊聊', onPress: () => props.handleClick(ActionBarCode.phone) },
    ]}
  >
    <Share {...props} />
    <Collect {...props} />
  </DetailBar>
)
