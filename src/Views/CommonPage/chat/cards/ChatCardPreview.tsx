/*
 * Draws the object of a chat above a layer that catches taps, with a button to close it.
 * `bodiesOf` names the kind of card, and `cards` draws it, using the entries of `itemCards` except
 * where a variant for the preview replaces them. Sending and hiding are left to the caller;
 * nothing is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { Guard } from '@/components/basics/Guard'
import { PictureButton } from '@/components/buttons/PictureButton'
import { HouseWantedCard, type HouseWantedPost } from '@/components/cards/HouseWantedCard'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { SecondhandPostCard, type SecondhandPost } from '@/components/cards/SecondhandPostCard'
import { ServiceGoodsCard, type HomeService } from '@/components/cards/ServiceGoodsCard'
import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { JobKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { bodiesOf, type ItemBody } from './bodies'
import { ChatHouseCard, type ChatHouse } from './ChatHouseCard'
import { itemCards } from './itemCards'

/** Before it is sent a card has more room, and some lead nowhere. */
const cards: typeof itemCards = {
  ...itemCards,
  secondhand: (post: SecondhandPost) => <SecondhandPostCard content={post} goods_type={post.goods_type} removeShodow />,
  // Part-time and quick jobs keep the card from `itemCards`; the others get the full
  // `JobItemCard`.
  job: (job: JobListItem) =>
    isCallable(job) ? itemCards.job(job as never) : <JobItemCard jobItem={job} type={job.position_type} />,
  homeService: (service: HomeService) => <ServiceGoodsCard info={service} maxWidth={390} />,
  house: (house: ChatHouse) => <ChatHouseCard content={house} type={house.type} />,
  houseWanted: (post: HouseWantedPost) => <HouseWantedCard info={post} lines={2} />,
}

/**
 * Defined after `cards`, which works because it is read only when a card is drawn, once the module
 * has loaded.
 */
const isCallable = ({ position_type }: JobListItem) =>
  [JobKind.partTime, JobKind.quick].some((kind) => kind === int(position_type))

interface Props {
  /** The caller's record of what the chat is about. */
  customData: object
  /** The kind of the chat. */
  fromType: Id
  /** Of the page. */
  title?: string
  /**
   * Without it the layer over the card is disabled, and a tap there does nothing.
   */
  sendGoodMsg?(): void
  hideGood(): void
}

/** What the chat is about, as a card that a tap sends. Only its right edge leads where the card does. */
export function ChatCardPreview({ customData, fromType, title, sendGoodMsg, hideGood }: Props) {
  // `fromType` comes after the spread, so the kind of the chat wins over a field of that name in
  // the record. Only the first body is drawn.
  const [body] = bodiesOf({ ...customData, fromType }, fromType)
  // Covers both an empty list and a body that has no card; the cast to `ItemBody` below rests on
  // it.
  if (!body || !(body in cards)) return null
  return (
    <View style={styles.ground}>
      <View style={styles.card}>
        <View style={styles.body}>
          <Guard>{cards[body as ItemBody](customData as never, title)}</Guard>
        </View>
        <Pressable
          role="button"
          aria-label="卡片"
          disabled={!sendGoodMsg}
          style={styles.cover}
          onPress={() => sendGoodMsg?.()}
        />
        <PictureButton
          label="关闭"
          picture="/LocalECommerce/Live/goodClose.png"
          width={26}
          style={styles.close}
          onPress={hideGood}
        />
      </View>
    </View>
  )
}

/**
 * Of the card's 690 units `cover` takes the left 650, so taps on the last 40 reach the card
 * itself. `close` is drawn after `cover` and thus lies on top of it. It sticks out 20 above the
 * card, within the 24 of padding, which is why `overflow: 'hidden'` belongs on `body` and not on
 * `card`, where it would clip the button.
 */
const styles = StyleSheet.create({
  ground: { alignItems: 'center', paddingTop: SW(24), paddingBottom: SW(30), backgroundColor: color.inputBackground },
  card: { width: SW(690) },
  body: { borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  cover: { position: 'absolute', top: 0, bottom: 0, left: 0, right: SW(40) },
  close: {
    position: 'absolute',
    top: -SW(20),
    right: 0,
    width: SW(50),
    height: SW(50),
    borderRadius: SW(25),
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
})
