import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '../../../api/client/ApiClient'
import { ProfessionalServicesApi } from '../../../api/ProfessionalServicesApi'
import { ProServiceApi } from '../../../api/ProServiceApi'
import { CollectSign, DetailBar } from '../../../components/bars/DetailBar'
import { Page } from '../../../components/basics/Page'
import { Section } from '../../../components/basics/Section'
import { TakedownButton } from '../../../components/buttons/TakedownButton'
import { proServiceRoute } from '../../../components/cards/openProService'
import { ProServiceType, type ProServiceItem } from '../../../components/cards/ServiceItemCard'
import { ChatFromType, openChat } from '../../../components/chat/openChat'
import { PagedList } from '../../../components/lists/PagedList'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { useRows } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { useScreen } from '../../../hooks/useScreen'
import { useToggle } from '../../../hooks/useToggle'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { color, CommonStyles } from '../../../styles'
import { TakedownModule } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'
import { EvaluationItem, type ServiceEvaluation } from '../components/EvaluationItem'
import { RichSection } from '../components/RichSection'
import { ServiceRow } from '../components/ServiceRow'
import { ServiceTypePicker } from '../purchase/ServiceTypePicker'
import { usePlaceOrder, type Placed } from '../purchase/usePlaceOrder'
import { useServiceChoice, type ConsultingService } from '../purchase/useServiceChoice'
import { ServiceHead } from './ServiceHead'
import { ServiceSkeleton } from './ServiceSkeleton'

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
    { onReturn: true },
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

  function pull() {
    choice.reload()
    evaluations.reload()
    others.restart()
  }
  function choose() {
    choice.open()
    setChoosing(true)
  }
  function leaveChoice() {
    setChoosing(false)
    if (record.state === 'failed') choice.reset()
  }
  function buy(one_level_id: Id, two_level_id: Id) {
    setChoosing(false)
    const ordered = { service_id: service.id, one_level_id, two_level_id, goods_num: int(quantity) }
    const amount = (Number(service.goods_price) * int(quantity)).toFixed(2)
    act(
      async () => (await askLogin()) && placeOrder(ProfessionalServicesApi.buyService<Placed | null>(ordered), amount),
      () => screen.isOnTop() && NavigationService.navigate('ProfessionalServicesMyOrder'),
      (refusal) => {
        tellFailure(refusal)
        choice.reload() // it may be gone, or another by now
      },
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
            <ServiceHead service={service} choose={choose} />
            {evaluations.data.length > 0 && (
              <Section
                title="用户评价"
                more="查看全部"
                onMore={() => NavigationService.navigate('EvaluateList', { service_id: service.id! })}
              >
                <View style={styles.evaluation}>
                  <EvaluationItem content={evaluations.data[0]} />
                </View>
              </Section>
            )}
            <RichSection title="咨询须知" richText={service.advice} />
            {(others.groupList.length > 0 || others.state === 'failed') && <Section title="推荐服务" />}
          </>
        }
        renderList={({ item }) => (
          <ServiceRow
            row={item}
            open={(other) => screen.replace(proServiceRoute(other), { id: other.id, service_type: other.service_type })}
          />
        )}
      />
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
          close={leaveChoice}
          confirm={buy}
        />
      )}
      <TakedownButton id={service.id} module_type={TakedownModule.consulting} />
    </View>
  )
}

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

const styles = StyleSheet.create({ evaluation: { paddingHorizontal: SW(30) } })
