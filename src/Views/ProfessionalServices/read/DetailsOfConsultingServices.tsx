import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '../../../api/ProfessionalServicesApi'
import { ProServiceApi } from '../../../api/ProServiceApi'
import { CollectSign, DetailBar } from '../../../components/bars/DetailBar'
import { Facts } from '../../../components/basics/DetailPart'
import { Page } from '../../../components/basics/Page'
import { Section } from '../../../components/basics/Section'
import { Text } from '../../../components/basics/Text'
import { TakedownButton } from '../../../components/buttons/TakedownButton'
import { SignButton, SmallButton } from '../../../components/buttons/small'
import { Cut, Gap, Line } from '../../../components/cards/listing'
import { proServiceRoute } from '../../../components/cards/openProService'
import { Price } from '../../../components/cards/Price'
import { ProServiceType, type ProServiceItem } from '../../../components/cards/ServiceItemCard'
import { ChatFromType, openChat } from '../../../components/chat/openChat'
import { PagedList } from '../../../components/lists/PagedList'
import { Ground, Icon, Photo } from '../../../components/media/Picture'
import { RichTextView } from '../../../components/media/RichTextView'
import { useVoice } from '../../../components/media/useVoice'
import { WholePhoto } from '../../../components/media/WholePhoto'
import { PosterKind } from '../../../components/share/SharePoster/kinds'
import { openShareSheet } from '../../../components/share/ShareSheet'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { useRows } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { useScreen } from '../../../hooks/useScreen'
import { useToggle } from '../../../hooks/useToggle'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, CommonStyles, look } from '../../../styles'
import { ShareTitleKind, ShareTokenModule, TakedownModule } from '../../../utils/numberings'
import { screenW, SH, ST, SW } from '../../../utils/ScreenUtils'
import { SharePaths } from '../../../utils/SharePaths'
import { int, isOne, listOf, type Id } from '../../../utils/values'
import { EvaluationItem, type ServiceEvaluation } from '../components/EvaluationItem'
import { ServiceRow } from '../components/ServiceRow'
import { ServiceTypePicker } from '../purchase/ServiceTypePicker'
import { usePlaceOrder, type Placed } from '../purchase/usePlaceOrder'
import { useServiceChoice, type ConsultingService } from '../purchase/useServiceChoice'
import { ServiceSkeleton } from './ServiceSkeleton'
import { showGuarantees } from './ServiceGuaranteeSheet'

type Shown = Partial<ConsultingService>

const service_type = ProServiceType.consulting

/** An expert's advice, to be heard, asked and bought. Another class of it is another service on the same page. */
export default function DetailsOfConsultingServices({ id }: { id: Id; service_type?: Id }) {
  const choice = useServiceChoice(id)
  const record = choice.service
  const evaluations = useRows(
    () =>
      ProfessionalServicesApi.getEvaluateList<ServiceEvaluation[]>({ service_id: id, service_type, page: 1, limit: 1 }),
    [id],
  )
  const others = usePagedList(
    (page, limit) =>
      ProServiceApi.getRecommendServiceList<ProServiceItem[]>({ service_type, service_id: id, page, limit }),
    [id],
    { id: (other) => `${other.service_type} ${other.id}` },
  )
  const [isChoosing, setChoosing] = useState(false)
  const [quantity, setQuantity] = useState('1')
  const act = useAction()
  const toggle = useToggle()
  const placeOrder = usePlaceOrder()
  const screen = useScreen()

  // Behind the picker the page stays until the chosen service is here.
  const [service, setService] = useState<Shown>(record.data)
  if (record.state === 'ready' && record.data !== service) setService(record.data)
  const voice = useVoice(service.sound_src)

  function pull() {
    record.reload()
    evaluations.reload()
    others.restart()
  }
  function choose() {
    choice.open()
    setChoosing(true)
  }
  function buy(one_level_id: Id, two_level_id: Id) {
    setChoosing(false)
    const ordered = { service_id: service.id, one_level_id, two_level_id, goods_num: int(quantity) }
    const amount = (Number(service.goods_price) * int(quantity)).toFixed(2)
    act(
      async () => (await askLogin()) && placeOrder(ProfessionalServicesApi.buyService<Placed | null>(ordered), amount),
      () => screen.isOnTop() && NavigationService.navigate('ProfessionalServicesMyOrder'),
    )
  }
  const collect = () =>
    toggle(
      record,
      'is_collect',
      () => ProfessionalServicesApi.addCollectService({ service_type, id: service.id }),
      (_, { msg }) => toast(msg),
    )

  if (record.state !== 'ready' && !isChoosing) return <Page {...record} reload={pull} skeleton={<ServiceSkeleton />} />

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...others}
        _onRefresh={pull}
        hideEmptyCom
        ListHeaderComponent={
          <>
            <View>
              <Photo uri={service.cover_pic} style={styles.cover} />
              {!!service.sound_src && <VoiceButton {...voice} length={service.sound_time} />}
            </View>
            <Head service={service} />
            <View style={styles.rows}>
              <Row
                title="服务类型"
                value={`${service.service_type_name ?? ''} ${service.service_business_name ?? ''}`}
                onPress={choose}
              />
              <Row title="服务保障" onPress={showGuarantees}>
                <Guarantees service={service} />
              </Row>
              <Row title="资质证书" onPress={() => openCertificates(service)} />
              <View style={styles.facts}>
                <Facts
                  facts={[
                    ['职务职称：', service.position_name],
                    ['教育背景：', service.education_name],
                    ['任职单位：', service.company_name],
                  ]}
                />
              </View>
            </View>
            <Section title="服务介绍">
              <View style={styles.content}>
                <Text style={[look.body, styles.text]}>{service.desc}</Text>
                {!!service.pic && <WholePhoto uri={service.pic} width={690} />}
              </View>
            </Section>
            {evaluations.data.length > 0 && (
              <Section
                title="用户评价"
                more="查看全部"
                onMore={() => NavigationService.navigate('EvaluateList', { service_id: service.id! })}
              >
                <View style={styles.content}>
                  <EvaluationItem content={evaluations.data[0]} />
                </View>
              </Section>
            )}
            {!!service.advice && (
              <Section title="咨询须知">
                <RichTextView richText={service.advice} isHeight />
              </Section>
            )}
            {others.groupList.length > 0 && <Section title="推荐服务" />}
          </>
        }
        renderList={({ item }) => (
          <ServiceRow
            row={item}
            open={(other) => screen.replace(proServiceRoute(other), { id: other.id, service_type: other.service_type })}
          />
        )}
      />
      {voice.player}
      <DetailBar
        buttons={[
          { title: '在线咨询', ground: color.orange, onPress: () => act(() => chatAbout(service)) },
          { title: '立即购买', onPress: choose },
        ]}
      >
        <CollectSign is_collect={service.is_collect} onPress={collect} />
      </DetailBar>
      {isChoosing && (
        <ServiceTypePicker
          choice={choice}
          quantity={quantity}
          setQuantity={setQuantity}
          close={() => setChoosing(false)}
          confirm={buy}
        />
      )}
      <TakedownButton id={service.id} module_type={TakedownModule.consulting} />
    </View>
  )
}

interface VoiceProps {
  isPlaying: boolean
  toggle(): void
  length?: string
}

const VoiceButton = ({ isPlaying, toggle, length }: VoiceProps) => (
  <SmallButton label={isPlaying ? '暂停' : '播放语音介绍'} style={styles.voice} onPress={toggle}>
    <Icon picture={isPlaying ? '/video/pause.png' : '/video/play.png'} width={48} />
    <Text style={[look.secondary, styles.length]}>{length}</Text>
  </SmallButton>
)

/** What it costs, what it is, and who gives it. */
const Head = ({ service }: { service: Shown }) => (
  <View style={styles.head}>
    <Line>
      <Price amount={service.goods_price} />
      {!!service.market_price && <Text style={[look.hint, styles.struck]}>￥{service.market_price}</Text>}
      <Gap />
      <SignButton
        title={t('share')}
        picture="/ProfessionalServices/other/share_02.png"
        onPress={() => share(service)}
      />
    </Line>
    <Text style={[look.title, styles.title]}>{service.title}</Text>
    <Line style={styles.expert}>
      <Ground picture="/ProfessionalServices/other/flag.png" />
      <Cut style={[look.cardTitle, styles.onBand]}>
        {service.classify_name}：{service.user_name}
      </Cut>
      <Gap />
      <Text style={[look.secondary, styles.onBand, styles.whole]}>
        执业{service.employment_name} 已服务{service.consulting_service_num ?? 0}人
      </Text>
    </Line>
    {!!service.address_info && (
      <Line>
        <Icon picture="/ProfessionalServices/other/position.png" width={28} />
        <Cut lines={2}>{service.address_info}</Cut>
      </Line>
    )}
  </View>
)

interface RowProps {
  title: string
  value?: string
  onPress(): void
  children?: ReactNode
}

/** Leads to more about the service. */
const Row = ({ title, value, onPress, children }: RowProps) => (
  <View style={CommonStyles.borderLine_1px}>
    <Pressable role="button" onPress={() => onPress()}>
      <Line style={styles.row}>
        <Text style={[look.body, styles.name]}>{title}</Text>
        <Cut style={look.body}>{value}</Cut>
        <Gap />
        <Icon picture="/ProfessionalServices/other/more.png" width={14} height={24} />
      </Line>
    </Pressable>
    {children}
  </View>
)

const openCertificates = ({ service_id = '' }: Shown) =>
  NavigationService.navigate('ProfessionalServicesQualificationCertificateDetails', { service_id })

/** Those that apply here. */
const Guarantees = ({ service }: { service: Shown }) => (
  <View style={styles.guarantees}>
    {listOf(service.service_guarantee)
      .filter(({ is_select }) => isOne(is_select))
      .map(({ guarantee_name }) => (
        <Line key={guarantee_name}>
          <Icon picture="/ProfessionalServices/other/right.png" width={24} />
          <Text style={look.secondary}>{guarantee_name}</Text>
        </Line>
      ))}
  </View>
)

const chatAbout = ({ id, cover_pic, title, consulting_service_num, ...service }: Shown) =>
  openChat({
    fromType: ChatFromType.professionalService,
    id,
    infoShow: true,
    customData: {
      ...{ id, service_type, type: 2 },
      service_cover: cover_pic,
      service_name: title,
      user_name: service.user_name,
      employment_name: service.employment_name,
      service_price: service.service_price,
      goods_price: service.goods_price,
      chat_num: consulting_service_num,
    },
  })

function share({ id, title, desc, cover_pic, user_name, goods_price, address_info, classify_name }: Shown) {
  const linkUrl = SharePaths.getPath(5, { id, service_type })
  openShareSheet({
    ...{ title, des: desc, imgPath: cover_pic, linkUrl },
    share_module: ShareTitleKind.consulting,
    tokenParameter: { jump_id: id, module_type: ShareTokenModule.consulting },
    posterData: {
      ...{ type: PosterKind.professional, typeSecond: 1, qrCodeKeywords: linkUrl },
      ...{ title, cover_pic, user_name, goods_price, address_info, classify_name },
    },
  })
}

const styles = StyleSheet.create({
  cover: { width: screenW, height: screenW },
  voice: {
    position: 'absolute',
    right: SW(30),
    bottom: SW(30),
    paddingVertical: SW(8),
    paddingLeft: SW(8),
    paddingRight: SW(20),
    borderRadius: SW(40),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  length: { color: color.white },
  head: { gap: SW(16), padding: SW(30), paddingBottom: SW(10) },
  struck: { textDecorationLine: 'line-through' },
  title: { lineHeight: ST(50) },
  expert: { padding: SW(20), borderRadius: SW(12), overflow: 'hidden', backgroundColor: color.themeColor },
  onBand: { color: color.white, fontWeight: '700' },
  whole: { flexShrink: 0 },
  rows: { paddingHorizontal: SW(30) },
  row: { minHeight: SH(84) },
  name: { flexShrink: 0, width: SW(170) },
  guarantees: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(24), rowGap: SW(10), paddingBottom: SW(24) },
  facts: { paddingVertical: SW(16) },
  content: { gap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(24) },
  text: { lineHeight: ST(44) },
})
