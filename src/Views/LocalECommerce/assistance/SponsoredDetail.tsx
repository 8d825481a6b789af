/*
 * Shows how far a buyer's call for help with a price has come, and leads on to the next step. One
 * load supplies the goods, the counts, the rules and the texts for sharing, and it is repeated on
 * return to the screen and when the countdown ends. While `is_complete` isn't 1 the main button
 * invites helpers; once it is, `buy` hands the goods to the shared purchase flow. The second
 * invitation, to take part oneself, is there in both cases.
 */
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { GoodsApi } from '@/api/GoodsApi'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { CountdownTimer } from '@/components/cards/countdowns'
import { Line } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { RichTextView } from '@/components/media/RichTextView'
import { GoodsSpec, type GoodsForSale } from '@/components/purchase/purchase'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useLoad } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { ShareTitleKind, ShareTokenModule, TakedownModule, WaresType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { int, isOne, type Id } from '@/utils/values'
import { ProgressBar } from '../components/ProgressBar'
import { reportGoodsShare } from '../components/reportGoodsShare'
import { useGoodsPurchase } from '../purchase/useGoodsPurchase'

/** The viewer's own assistance for these goods. */
interface Assistance extends GoodsForSale {
  /**
   * Ties the purchase and the shared link to this one assistance, beside the `goods_id`.
   */
  assistance_id: Id
  share_pic: string
  shop_name: string
  shop_logo: string
  /** Seconds left. */
  end_time: Id
  /** Friends who have helped, and those still needed. */
  complete_num: Id
  /**
   * Helped and needed add up to the whole, which the server doesn't send as a field here: 3 and 2
   * are shown as 3/5.
   */
  surplus_num: Id
  assistance_percentage: Id
  /**
   * 1 = enough friends have helped, and the goods can be bought.
   */
  is_complete: Id
  /** The rules, as rich text. */
  help_notice_info: string
  /**
   * Title of an invitation to help; `invite_join_title` is that of an invitation to take part.
   */
  share_title: string
  invite_join_title: string
}

/** Here a buyer gathers the friends whose help lowers a price, and then buys. */
export default function SponsoredDetail({ goods_id }: { goods_id: Id; activity_type?: Id }) {
  // Friends help while the buyer is elsewhere, so the counts are loaded again on each return.
  const assistance = useLoad(() => GoodsApi.getAssistanceInfo<Assistance>({ goods_id }), [goods_id], { onReturn: true })
  // Goes into the shared link. Without a user it is an empty string and not undefined.
  const user_id = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id ?? '')
  const { sureBuy } = useGoodsPurchase()
  const { data } = assistance
  const { assistance_id, cover_pic, goods_stock, goods_price, shop_name, shop_logo } = data
  // Counts that are missing or can't be read become 0, so that the sum below stays a number.
  const [helped, needed] = [int(data.complete_num) || 0, int(data.surplus_num) || 0]

  // Buys exactly one piece, without a choice of specification, hence the empty `goods_spec_id`.
  // The `goods_id` of the route stands after the spread and so wins over one in the loaded data.
  // `is_assistance_buy` and `assistance_id` mark the purchase as one that friends have helped
  // with.
  const buy = () =>
    sureBuy(
      { ...data, goods_id, goods_spec: GoodsSpec.single },
      { goods_num: 1, goods_spec_id: '', goods_stock },
      { wares_type: WaresType.assistance, is_assistance_buy: 1, assistance_id },
    )

  // Both invitations open the same share sheet. `needHelp` picks the title and goes into the link,
  // so the page behind the link can tell a request for help from an invitation to take part.
  function invite(needHelp: boolean) {
    const title = needHelp ? data.share_title : data.invite_join_title
    // The same address serves as the shared link and as the code on the poster, so both lead to
    // the same assistance.
    const linkUrl = SharePaths.getActiveH5Path(5, { goods_id, assistance_id, user_id, needHelp })
    // The poster's `goods_name` is later filled with the invitation's title, not with the name of
    // the goods. The shop's address is left empty.
    const poster = { shop_name, shop_logo, goods_price, cover_pic, wares_type: WaresType.assistance, shop_address: '' }
    openShareSheet(
      {
        title,
        des: '我发现了一个好东西，一起来看看吧~',
        imgPath: data.share_pic,
        linkUrl,
        useActivityLink: true,
        noProcessTitle: true,
        share_module: ShareTitleKind.shops,
        posterData: { ...poster, type: 7, goods_name: title, qrCodeKeywords: linkUrl },
        tokenParameter: { jump_id: goods_id, module_type: ShareTokenModule.goods },
      },
      { shareSuccess: () => reportGoodsShare(goods_id) },
    )
  }

  // `TakedownButton` stands beside `Page` and not within it, so it isn't part of the scrolled
  // content or replaced by the skeleton.
  return (
    <>
      <Page {...assistance} skeleton={<ImgContent width={750} height={750} />}>
        {!!cover_pic && <Photo uri={cover_pic} style={styles.cover} />}
        <View style={styles.state}>
          {int(data.end_time) > 0 && (
            <Line>
              <Text style={look.body}>距离助力结束</Text>
              <CountdownTimer deadline={deadlineOf(data, 'end_time')} endTimeAction={assistance.reload} />
            </Line>
          )}
          <Line style={styles.progress}>
            <ProgressBar percent={data.assistance_percentage} />
            <Text style={look.secondary}>
              {helped}/{helped + needed}
            </Text>
          </Line>
          <Line style={styles.counts}>
            <Count picture="/Phase2/shop/completed.png" count={helped} caption="已助力人数" />
            <Count picture="/Phase2/shop/noComplete.png" count={needed} caption="还需助力人数" />
          </Line>
          {isOne(data.is_complete) ? (
            <GuardedButton title="立即购买" color={color.orange} height={80} uploadTo={buy} />
          ) : (
            <Invitation title="邀请助力" isMain onPress={() => invite(true)} />
          )}
          <Invitation title="邀请参与" onPress={() => invite(false)} />
        </View>
        <RichTextView richText={data.help_notice_info} />
      </Page>
      <TakedownButton module_type={TakedownModule.goods} id={goods_id} />
    </>
  )
}

/**
 * One figure with its icon and caption, used for the friends who have helped and for those still
 * needed.
 */
const Count = ({ picture, count, caption }: { picture: string; count: number; caption: string }) => (
  <Line style={styles.count}>
    <Icon picture={picture} width={56} />
    <View>
      <Text style={look.title}>{count}</Text>
      <Text style={look.hint}>{caption}</Text>
    </View>
  </Line>
)

/**
 * `isMain` fills the button with orange and turns its text white; without it only the outline is
 * coloured. `hitSlop` widens the touch area without changing the layout.
 */
const Invitation = ({ title, isMain, onPress }: { title: string; isMain?: boolean; onPress(): void }) => (
  <Pressable role="button" hitSlop={SH(8)} style={[styles.button, isMain && styles.main]} onPress={onPress}>
    <Text style={[CommonStyles.fiveTeenText, isMain && styles.white]}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 1 },
  state: { ...CommonStyles.bottomLine, alignItems: 'center', gap: SW(28), paddingVertical: SW(36) },
  progress: { width: SW(570), columnGap: SW(20) },
  counts: { columnGap: SW(100) },
  count: { columnGap: SW(16) },
  button: {
    ...CommonStyles.flexCenter1,
    width: SW(320),
    height: SH(80),
    borderWidth: 1,
    borderColor: color.orange,
    borderRadius: SH(40),
  },
  main: { backgroundColor: color.orange },
  white: { color: color.white },
})
