import { StyleSheet, View } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { ButtonPair } from '@/components/buttons/ButtonPair'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Icon } from '@/components/media/Picture'
import { RichTextView } from '@/components/media/RichTextView'
import { isFeeDue } from '@/components/payment/sellerDues'
import { useEntryFee } from '@/components/payment/useEntryFee'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ModuleType, Review } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { owesFee, type ShopEntry } from '@/utils/shopEntry'
import { int, type Id } from '@/utils/values'

interface Application extends ShopEntry {
  /** A rich text. */
  refuse_reason?: string
}

type Screen = ReturnType<typeof useScreen>

interface Kind {
  load: typeof CarApi.carApplyInfo
  /** Whether an entry fee is paid here. */
  takesFee?: boolean
  leave(screen: Screen): void
  /** Opens the form of a refused application. */
  correct(screen: Screen): void
}

const { navigate, backTo } = NavigationService

/** To the home, or to what the user was writing when a notification led them here. */
const goHome = () => backTo(0)

const DRIVER: Kind = {
  load: CarApi.carApplyInfo,
  leave(screen) {
    navigate('CarpoolIndex')
    screen.close() // else it lies below, unless the carpool's home was there already
  },
  correct: () => navigate('MinBus'),
}
const SHOP: Kind = {
  load: ShopClassifyApi.shopExamineStatusInfo,
  takesFee: true,
  leave: goHome,
  correct({ closeBelow, replace }) {
    closeBelow('StoreEntry') // where it was sent from
    replace('StoreEntry', { editType: 1 })
  },
}
const HOME_SERVICES: Kind = {
  load: FamilyClassifyApi.getFamilyShopExamineStatus,
  leave: ({ close }) => close(),
  correct: ({ replace }) => replace('ReachHomeStoryEntry', {}),
}
const AGENCY: Kind = {
  load: HousePublishApi.getUserApplyInfo,
  leave: ({ close }) => close(),
  correct: ({ replace }) => replace('HouseIntermediaryApply', { type: 2 }),
}
const kinds = new Map([
  [1, DRIVER],
  [2, SHOP],
  [3, HOME_SERVICES],
  [4, AGENCY],
])
const kindOf = (type: Id) => kinds.get(int(type)) ?? SHOP

const reviews = new Map([
  [Review.waiting, { picture: '/MoxCarpool/waitAuditing.png', text: '等待审核中,请耐心哦！' }],
  [Review.approved, { picture: '/MoxCarpool/auditingSuccess.png', text: '恭喜您！审核已通过' }],
  [Review.refused, { picture: '/MoxCarpool/auditingFail.png', text: '您的审核未通过' }],
])

/** How the platform has judged an application, and what its sender can do now. */
export default function Auditing({ type }: { type: Id }) {
  const kind = kindOf(type)
  const application = useLoad(() => kindOf(type).load<Application>(), [type], { onReturn: true })
  const { examine_status, refuse_reason, shop_id } = application.data
  const entry: ShopEntry = kind.takesFee ? application.data : {}
  // Who is asked for the fee has applied, even if no review has begun.
  const review = int(examine_status) || (owesFee(entry) ? Review.waiting : 0)
  const told = reviews.get(review)
  const isToPay = isFeeDue(ModuleType.shops, entry)
  const text = isToPay && review === Review.waiting ? '请先缴纳入驻费！' : told?.text

  const screen = useScreen()
  const act = useAction()
  const payEntryFee = useEntryFee()
  const pay = () =>
    act(async () => {
      const end = await payEntryFee(shop_id)
      if (end === 'paid') toast('支付成功')
      if (end && end !== 'closed') application.reload()
    })

  return (
    <Page {...application} skeleton={<Skeleton />} style={styles.page}>
      {told && <Icon picture={told.picture} width={220} />}
      {told ? <Text style={look.heading}>{text}</Text> : <EmptyView />}
      {review === Review.refused ? (
        <>
          {!!refuse_reason && (
            <View style={styles.wide}>
              <Text style={look.cardTitle}>未通过原因：</Text>
              <View style={styles.reason}>
                <RichTextView isHeight richText={refuse_reason} />
              </View>
            </View>
          )}
          <View style={styles.wide}>
            <ButtonPair
              plain={{ title: '返回', onPress: goHome }}
              filled={{ title: '重新提交资料', onPress: () => kind.correct(screen) }}
            />
          </View>
        </>
      ) : (
        told && <GuardedButton title="确认" uploadTo={isToPay ? pay : () => kind.leave(screen)} />
      )}
    </Page>
  )
}

const Skeleton = () => (
  <>
    <ImgContent width={220} height={220} radius={110} />
    <ImgContent width={360} height={44} radius={8} />
    <ImgContent width={320} height={72} radius={36} />
  </>
)

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SH(40), paddingTop: SH(120), paddingBottom: SH(60), paddingHorizontal: SW(60) },
  wide: { alignSelf: 'stretch', gap: SH(16) },
  reason: { marginHorizontal: -SW(35) }, // takes back the text's own margin, a twentieth of its width
})
