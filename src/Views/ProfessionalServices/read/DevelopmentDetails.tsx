import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import { Page } from '@/components/basics/Page'
import { DetailPlaceholder } from '@/components/basics/Placeholders'
import { Section } from '@/components/basics/Section'
import { Text } from '@/components/basics/Text'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import type { ProServiceItem } from '@/components/cards/ServiceItemCard'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { Photo } from '@/components/media/Picture'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { ProServiceType, ShareTitleKind, ShareTokenModule, TakedownModule } from '@/utils/numberings'
import { screenW, ST, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { int, type Id } from '@/utils/values'
import { RichSection } from '../components/RichSection'
import { useCollect } from '../components/useCollect'

interface NeedService extends ProServiceItem {
  service_desc?: string
  /** Rich text. */
  service_detail?: string
  sales_num?: Id
  is_collect?: Id
}

interface Params {
  id: Id
  /** 1 = development, 2 = innovation. */
  service_type: Id
}

/** What is developed for somebody's own need: its price only tells where that begins. */
export default function DevelopmentDetails(params: Params) {
  const { id } = params
  const detail = useLoad(() => ProfessionalServicesApi.getDevScienceInfo<NeedService>({ id }), [id], {
    onReturn: true,
    showsRefusal: true,
  })
  const service = { ...params, ...detail.data } // some links call every service a development
  const { service_type } = service
  const act = useAction()
  const collect = useCollect(detail, service_type, id)
  const order = () =>
    NavigationService.navigate('ProfessionalServicesFillInTheRequirement', {
      id,
      service_type,
      price: Number(service.service_price),
    })

  return (
    <View style={CommonStyles.container}>
      <Page {...detail} skeleton={<DetailPlaceholder />}>
        <Photo uri={service.service_cover} style={styles.cover} />
        <View style={styles.head}>
          <Line>
            <Price amount={service.service_price} />
            <Cut style={look.hint}>(视具体需求而定)</Cut>
            <Gap />
            <Text style={[look.secondary, styles.whole]}>已服务{service.sales_num ?? 0}人</Text>
          </Line>
          <Text style={[look.title, styles.title]}>{service.service_name}</Text>
        </View>
        <Section title="服务介绍">
          <Text style={[look.body, styles.text]}>{service.service_desc}</Text>
        </Section>
        <RichSection title="服务详情" richText={service.service_detail} />
      </Page>
      {detail.state === 'ready' && (
        <DetailBar buttons={[{ title: '购买服务', onPress: order }]}>
          <BarSign title={t('share')} picture="/zorGroup/share.png" onPress={() => share(service)} />
          <BarSign
            title="客服"
            picture="/ProfessionalServices/bottomTip/customerService.png"
            onPress={() => act(() => chatAbout(service))}
          />
          <CollectSign is_collect={service.is_collect} onPress={collect} />
        </DetailBar>
      )}
      <TakedownButton id={id} module_type={TakedownModule.development} />
    </View>
  )
}

const chatAbout = ({ id, service_type, service_cover, service_name, ...service }: NeedService) =>
  openChat({
    fromType: ChatFromType.professionalService,
    id,
    infoShow: true,
    customData: {
      id,
      service_type,
      type: 1,
      service_cover,
      service_name,
      user_name: service.user_name,
      employment_name: service.employment_name,
      service_price: service.service_price,
      goods_price: service.goods_price,
      chat_num: service.chat_num,
    },
  })

function share({ id, service_type, service_name, service_desc, service_cover, service_price }: NeedService) {
  const kind = int(service_type) === ProServiceType.development ? '开发服务' : '科创服务'
  const linkUrl = SharePaths.getPath(4, { id, service_type })
  openShareSheet({
    title: `${kind}·${service_name}`,
    des: service_desc,
    imgPath: service_cover,
    linkUrl,
    share_module: ShareTitleKind.development,
    tokenParameter: { jump_id: id, module_type: ShareTokenModule.development },
    posterData: {
      type: PosterKind.professional,
      typeSecond: 3,
      qrCodeKeywords: linkUrl,
      cover_pic: service_cover,
      service_name,
      service_price,
    },
  })
}

const styles = StyleSheet.create({
  cover: { width: screenW, height: screenW },
  head: { gap: SW(16), padding: SW(30) },
  whole: { flexShrink: 0 },
  title: { lineHeight: ST(50) },
  text: { paddingHorizontal: SW(30), paddingBottom: SW(30), lineHeight: ST(44) },
})
