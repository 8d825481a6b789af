import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/basics/DetailPart'
import { Section } from '@/components/basics/Section'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Ground, Icon, Photo } from '@/components/media/Picture'
import { useVoice } from '@/components/media/useVoice'
import { WholePhoto } from '@/components/media/WholePhoto'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { ProServiceType, ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { screenW, SH, ST, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { isOne, listOf } from '@/utils/values'
import type { ConsultingService } from '../purchase/useServiceChoice'
import { showGuarantees } from './ServiceGuaranteeSheet'

interface Props {
  service: ConsultingService
  /** Opens the choice of another service of the expert. */
  choose(): void
}

/** An expert's advice, from its picture to what they say of it themselves. */
export const ServiceHead = ({ service, choose }: Props) => (
  <>
    <View>
      <Photo uri={service.cover_pic} style={styles.cover} />
      {!!service.sound_src && <Voice service={service} />}
    </View>
    <Summary service={service} />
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
  </>
)

function Voice({ service: { sound_src, sound_time } }: { service: ConsultingService }) {
  const { isPlaying, toggle, player } = useVoice(sound_src)
  return (
    <SmallButton label={isPlaying ? '暂停' : '播放语音介绍'} style={styles.voice} onPress={toggle}>
      <Icon picture={isPlaying ? '/video/pause.png' : '/video/play.png'} width={48} />
      <Text style={[look.secondary, styles.length]}>{sound_time}</Text>
      {player}
    </SmallButton>
  )
}

/** What it costs, what it is, and who gives it. */
const Summary = ({ service }: { service: ConsultingService }) => (
  <View style={styles.head}>
    <Line>
      <Price amount={service.goods_price} />
      {!!service.market_price && <Text style={[look.hint, styles.struck]}>￥{service.market_price}</Text>}
      <Gap />
      <SmallButton onPress={() => share(service)}>
        <Icon picture="/ProfessionalServices/other/share_02.png" width={36} />
        <Text style={look.hint}>{t('share')}</Text>
      </SmallButton>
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
        <Cut lines={2} style={look.body}>
          {value}
        </Cut>
        <Gap />
        <Icon picture="/ProfessionalServices/other/more.png" width={14} height={24} />
      </Line>
    </Pressable>
    {children}
  </View>
)

const openCertificates = ({ service_id = '' }: ConsultingService) =>
  NavigationService.navigate('ProfessionalServicesQualificationCertificateDetails', { service_id })

/** Those that apply here. */
const Guarantees = ({ service }: { service: ConsultingService }) => (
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

function share({ id, title, desc, cover_pic, user_name, goods_price, address_info, classify_name }: ConsultingService) {
  const linkUrl = SharePaths.getPath(5, { id, service_type: ProServiceType.consulting })
  openShareSheet({
    title,
    des: desc,
    imgPath: cover_pic,
    linkUrl,
    share_module: ShareTitleKind.consulting,
    tokenParameter: { jump_id: id, module_type: ShareTokenModule.consulting },
    posterData: {
      type: PosterKind.professional,
      typeSecond: 1,
      qrCodeKeywords: linkUrl,
      title,
      cover_pic,
      user_name,
      goods_price,
      address_info,
      classify_name,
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
  expert: {
    flexWrap: 'wrap',
    rowGap: SW(8),
    padding: SW(20),
    borderRadius: SW(12),
    overflow: 'hidden',
    backgroundColor: color.themeColor,
  },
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
