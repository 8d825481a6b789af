/*
 * Shows a friend's request for help as a card in the middle of the screen, with a button to help
 * and one to take part. It keeps no state of its own: `isShow` decides whether anything is drawn,
 * and each press only calls back, so the card stays until the parent changes `isShow`.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { RoundButton } from '@/components/buttons/RoundButton'
import { Sheet } from '@/components/dialogs/Sheet'
import { Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props {
  isShow?: boolean
  title: string
  /** Of the friend who asks. */
  topImage?: string
  /** Of the goods. */
  contentImage?: string
  /** Helps. */
  sureBtn(): void
  /** Takes part oneself. */
  sureBtn1(): void
  /**
   * Called by the cross and by the sheet's `onBack`, so both ways out end alike.
   */
  cancelBtn(): void
}

/** A friend's plea for help towards a lower price. A press beside it does nothing. */
export const HelpInviteModal = ({
  isShow = true,
  title,
  topImage,
  contentImage,
  sureBtn,
  sureBtn1,
  cancelBtn,
}: Props) =>
  isShow && (
    <Sheet style={styles.place} onBack={cancelBtn}>
      <View role="dialog" style={styles.card}>
        <Photo uri={topImage} style={styles.avatar} />
        <PictureButton
          label="关闭"
          picture="/Phase2/shop/close.png"
          width={32}
          style={styles.close}
          onPress={cancelBtn}
        />
        <Text numberOfLines={3} style={[look.heading, styles.title]}>
          {title}
        </Text>
        {!!contentImage && <Photo uri={contentImage} resizeMode="contain" style={styles.goods} />}
        <InviteRoundButton title="帮Ta助力" backgroundColor={color.yellow} click={sureBtn} />
        <InviteRoundButton title="我要参与" backgroundColor={color.yellow} click={sureBtn1} />
      </View>
    </Sheet>
  )

interface ButtonProps {
  title: string
  backgroundColor?: string
  textColor?: string
  click(): void
}

/**
 * Wraps `RoundButton` to give it a fixed width and room above, which keeps the card's two buttons
 * equal and apart. The text is white unless `textColor` says otherwise.
 */
export const InviteRoundButton = ({ title, backgroundColor, textColor = color.white, click }: ButtonProps) => (
  <View style={styles.button}>
    <RoundButton title={title} btnWidth={SW(320)} backColor={backgroundColor} textColor={textColor} sure={click} />
  </View>
)

/**
 * In points, unlike the sizes around it that go through `SW`. The margin and the radius derive
 * from it: at 108 the picture is drawn up by 54, so half of it stands out above the card, and the
 * radius of 54 makes it round.
 */
const AVATAR = 108

const styles = StyleSheet.create({
  place: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  card: {
    alignItems: 'center',
    width: SW(580),
    paddingBottom: SW(50),
    borderRadius: SW(24),
    backgroundColor: color.white,
  },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    marginTop: -AVATAR / 2,
    borderWidth: 3,
    borderColor: color.white,
    borderRadius: AVATAR / 2,
  },
  close: { position: 'absolute', top: SW(24), right: SW(24) },
  title: { margin: SW(24), color: color.yellow, textAlign: 'center' },
  goods: { width: SW(340), height: SW(340), borderRadius: SW(12), backgroundColor: color.white },
  button: { marginTop: SH(40) },
})
