/*
 * Shows an application to become a shopkeeper, new or already sent, and saves it. Loading fetches
 * the application and checks whether the name must be proved first; toForm then shapes the answer
 * for the form. The server's is_entry steers the rest: welcome or review band, and adding or
 * editing on save. With an invitation, saving takes two requests, the application and then the
 * answer to the invitation, and taken remembers that the first is done.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { isLost, quietly, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { joined } from '@/components/cards/listing'
import { proveName } from '@/components/dialogs/proveName'
import { FormRow } from '@/components/forms/FormRow'
import { PhoneRow } from '@/components/forms/PhoneField'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { PageGround } from '@/components/media/Picture'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { Review } from '@/utils/numberings'
import { int, isOne, isSame, type Id } from '@/utils/values'
import { DISABLED, tellDisabled } from '../components/tellDisabled'

/** How the platform has judged the user's application. */
interface ShopkeeperExamineRecord {
  /** 1 once they have applied. */
  is_entry?: Id
  /** A `Review`. */
  examine_status?: Id
  /** Why it was refused. */
  examine_reason?: string
  /** 1, or `DISABLED`. */
  status?: Id
}

/**
 * Holds what is sent together with three fields for the form alone: region, is_read and review. In
 * is_read, 2 means not ticked.
 */
const EMPTY = {
  name: '',
  /** 1 a man, 2 a woman. */
  sex: 1 as Id,
  phone: '',
  work: '',
  province_id: 0 as Id,
  city_id: 0 as Id,
  region_id: 0 as Id,
  street_id: 0 as Id,
  /** The four as a text. */
  region: '',
  address: '',
  person_num: '',
  is_read: 2 as ReadFlag,
  review: {} as ShopkeeperExamineRecord,
}
type Form = typeof EMPTY
/**
 * Goes with the destructuring in save. A new field for the form alone has to be named in both,
 * since the compiler wouldn't object to it being sent along.
 */
type Application = Omit<Form, 'region' | 'is_read' | 'review'>

type RegionNames = Record<'province_name' | 'city_name' | 'region_name' | 'street_name', string>
type Stored = ShopkeeperExamineRecord & Partial<Application & RegionNames>

/** How the application stands, and once there is one what the user has told in it. */
async function loadApplication() {
  const review = await HomeApi.getShopkeeperExamineInfo<Stored>()
  // Without an application there is no profile to fetch, so the first answer goes back as it is,
  // and so does a refusal.
  if (review.code !== 200 || !isOne(review.data?.is_entry)) return review
  const profile = await HomeApi.getShopkeeperDetailInfo<Stored>()
  // The review lies over the profile, so its status wins where both have one. The code is the
  // profile's, so if that request fails the whole load counts as failed.
  return { ...profile, data: { ...profile.data, ...review.data } }
}

/**
 * The region's text is put together only if there is a city name. Whoever has applied finds the
 * agreement ticked and can save changes without ticking it again.
 */
const toForm = (stored: Stored): Partial<Form> => ({
  ...stored,
  region:
    stored.city_name && joined('', stored.province_name, stored.city_name, stored.region_name, stored.street_name),
  is_read: isOne(stored.is_entry) ? 1 : 2,
  review: stored,
})

const askName = () => proveName('实名认证后才可入驻掌柜！', { cancleText: '取消', sureText: '去实名' })

/** Ends with false if the user has yet to begin with that, and doesn't want to. */
async function proveNameWhereWanted() {
  const [user, platform] = await Promise.all([
    quietly(() => CommonApi.getUserExamineStatusInfo<{ is_apply?: Id } | null>()),
    quietly(() => RecruitmentApi.commonGetHideInfo<{ shop_is_auth?: Id } | null>()),
  ])
  // Both must be 1 for the question to come up. With is_apply 1 and shop_is_auth 0 the result is
  // true at once, and an answer without data lets the user go on too.
  return isOne(user?.data?.is_apply) && isOne(platform?.data?.shop_is_auth) ? askName() : true
}

/** The server's code for who must prove their name first. */
const NAME_WANTED = 5003

interface Params {
  /** 1: the user has accepted an invitation into a team, and must apply before that counts. */
  fromPage?: Id
  /** Their answer to that invitation. */
  params?: { message_id: Id; shopkeeper_id?: Id; type: number }
}

/** Somebody applies to become a shopkeeper, sees how that stands, or changes what they have told. */
export default function ApplyShopkeeper({ fromPage, params }: Params) {
  // An invitation counts only with fromPage 1. Otherwise params are ignored and saving ends with
  // the application.
  const invitation = isOne(fromPage) ? params : undefined
  const { close, isOnTop } = useScreen()
  // Asked quietly, as the page does without it: with no telephone, the line at the bottom is left
  // out.
  const contact = useLoad(() => quietly(() => CommonApi.getContactPlatformInfo<{ telephone: string }>()), [])
  const identity = useLoad(
    () => quietly(() => CommonApi.authIdentityInfo<{ user_name: string; phone: string }>()),
    [],
    { onReturn: true }, // from having proved it
  )
  /** The application that the platform has taken, while the invitation still waits for its answer. */
  const taken = useRef<object>(undefined)

  async function load() {
    const [application, isWelcome] = await Promise.all([loadApplication(), proveNameWhereWanted()])
    // Only a plain false closes the page. There is nothing left to show then, so no application is
    // returned.
    if (isWelcome === false) return void close()
    // The user may have opened another screen while this was loading, and the notice would come up
    // over that. The application is shown in either case.
    if (int(application.data?.status) === DISABLED && isOnTop()) void tellDisabled()
    return application
  }

  async function store(application: Application, isEntered: boolean) {
    // Kept as a function because the same request may have to go out twice, before and after the
    // name is proved.
    const send = () => (isEntered ? HomeApi.editShopkeeperInfo(application) : HomeApi.addApplyShopkeeper(application))
    const answer = await send()
    if (answer.code !== NAME_WANTED) return answer
    // After code 5003, true sends the application again, and that answer is returned whatever it
    // says. False closes the page; false or no answer gives undefined, which save passes on.
    const isProved = await askName()
    if (isProved === false) close()
    return isProved ? send() : undefined
  }

  const editing = useEditForm({
    empty: { ...EMPTY, name: identity.data.user_name ?? '', phone: identity.data.phone ?? '' },
    load,
    toForm,
    rules: [[({ is_read }) => is_read === 1, '请阅读Ovani入驻协议']],
    async save({ region, is_read, review, ...application }) {
      // On the first try nothing is taken, so the application is sent. If only the invitation's
      // answer failed, a second press with the same fields skips to that; a changed field sends
      // the application again.
      if (!isSame(application, taken.current)) {
        const answer = await store(application, isOne(review.is_entry))
        if (answer?.code !== 200 || !invitation) return answer
        // Set before the invitation is answered, so that a failure there still finds it.
        taken.current = application
        toast(answer.msg)
      }
      // Reached only with an invitation: without one the lines above return before anything is
      // marked as taken.
      return CommonApi.userDealShopkeeperInvite(invitation!)
    },
    otherwise(answer) {
      tellFailure(answer)
      // Loading again brings the current is_entry, so the next save edits that application and
      // doesn't add a second one.
      if (isLost(answer) || taken.current) editing.retry() // there may be an application now
    },
  })
  const { form, change, typed, choice } = editing
  const hasApplied = isOne(form.review.is_entry)
  useShellTitle(hasApplied ? t('ShopkeeperInformation') : undefined)

  return (
    <Page {...editing} skeleton={SKELETON}>
      {hasApplied ? <ReviewBand {...form.review} /> : <Welcome />}
      <View style={styles.card}>
        <Text role="heading" style={[look.heading, styles.heading]}>
          {hasApplied ? t('ShopkeeperInformation') : '申请成为掌柜'}
        </Text>
        <TextRow title="姓名" placeholder="请输入您的姓名" {...typed('name')} />
        <FormRow title="性别">
          <Radios>
            <Radio label="男" {...choice('sex', 1)} />
            <Radio label="女" {...choice('sex', 2)} />
          </Radios>
        </FormRow>
        <PhoneRow title="手机号" placeholder="请输入您的手机号" {...typed('phone')} />
        <TextRow title="职业" placeholder="请输入您的职业" {...typed('work')} />
        <RegionRow
          title="申请区域"
          place={form.region}
          placeholder="请输入您的申请区域"
          onRegion={({ province_id, city_id, region_id, street_id, city_name, allAddressInfo }) =>
            change({ province_id, city_id, region_id, street_id, region: city_name && allAddressInfo })
          }
        />
        <TextRow title="详细地址" placeholder="请输入您的详细地址" {...typed('address')} />
        <TextRow title="所在村街或小区人数" placeholder="例如：250户 780人" {...typed('person_num')} />
        <AgreementTick
          title="掌柜入驻协议"
          comeType={7}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
        <View style={styles.button}>
          <GuardedButton title={t('sure')} uploadTo={editing.submit} />
        </View>
        {!!contact.data.telephone && (
          <Text style={[look.hint, styles.contact]}>客服电话：{contact.data.telephone}</Text>
        )}
      </View>
    </Page>
  )
}

/**
 * Built while the module loads, when styles further down has no value yet; using it here would
 * throw. Welcome and ReviewBand may use it, since they run later.
 */
const SKELETON = (
  <View style={{ paddingHorizontal: SW(30) }}>
    <FormPlaceholder />
  </View>
)

const Welcome = () => (
  <View style={styles.welcome}>
    <PageGround picture="/home/Mine/recruitmentBg.png" />
    <Text style={styles.slogan}>{t('ShopkeeperRecruitment')}</Text>
    <Text style={[look.body, styles.white]}>我们呼唤为梦想奋斗的你！</Text>
  </View>
)

/**
 * A status that isn't listed here is shown as a refusal.
 */
const STATES = new Map([
  [Review.waiting, '待审核'],
  [Review.approved, '审核通过'],
])

/**
 * Being disabled comes before the review, so an approved shopkeeper who is disabled reads only
 * that. A refusal without a reason shows the bare label.
 */
const ReviewBand = ({ status, examine_status, examine_reason }: ShopkeeperExamineRecord) => (
  <View style={styles.band}>
    <PageGround picture="/home/Mine/cusBg.png" />
    <Text style={[look.heading, styles.white]}>
      {int(status) === DISABLED
        ? '您的掌柜已被禁用，请联系管理员'
        : (STATES.get(int(examine_status)) ?? `拒绝原因：${examine_reason ?? ''}`)}
    </Text>
  </View>
)

/**
 * The card covers the lowest 24 of the band. With a bottom padding of 48, 24 stay visible, as much
 * as at the top, so the text looks centred. Change the card's margin and these paddings together.
 */
const styles = StyleSheet.create({
  welcome: { justifyContent: 'center', gap: SW(12), height: SW(340), paddingHorizontal: SW(40), paddingBottom: SW(24) },
  slogan: { ...look.title, fontSize: ST(52), color: color.white },
  band: {
    justifyContent: 'center',
    minHeight: SW(128),
    paddingTop: SW(24),
    paddingBottom: SW(48),
    paddingHorizontal: SW(30),
  },
  white: { color: color.white },
  // Its rounded corners lie on the coloured ground.
  card: {
    marginTop: SW(-24),
    padding: SW(30),
    borderTopLeftRadius: SW(24),
    borderTopRightRadius: SW(24),
    backgroundColor: color.white,
  },
  heading: { marginBottom: SH(12) },
  button: { marginTop: SH(24), marginBottom: SH(48) },
  contact: { textAlign: 'center' },
})
