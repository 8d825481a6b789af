import { View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { Page } from '@/components/basics/Page'
import { DetailPlaceholder } from '@/components/basics/Placeholders'
import { Section } from '@/components/basics/Section'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { proServiceRoute } from '@/components/cards/openProService'
import { ServiceItemCard, type ProServiceItem } from '@/components/cards/ServiceItemCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { ProServiceType, TakedownModule } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import type { ServiceEvaluation } from '../components/EvaluationItem'
import { RichSection } from '../components/RichSection'
import { ServiceTypePicker } from '../purchase/ServiceTypePicker'
import { usePlaceOrder, type Placed } from '../purchase/usePlaceOrder'
import { useServiceChoice } from '../purchase/useServiceChoice'
import { EvaluationPreview } from './EvaluationPreview'
import { ServiceBar } from './ServiceBar'
import { ServiceHead } from './ServiceHead'

const service_type = ProServiceType.consulting

/** An expert's advice, to be heard, asked and bought. Another class of it is another service on the same page. */
export default function DetailsOfConsultingServices({ id }: { id: Id; service_type?: Id }) {
  const choice = useServiceChoice(id)
  const service = choice.shown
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
  const act = useAction()
  // A list that is open below may stand at a tab where the new order isn't.
  const seeOrders = () => NavigationService.push('ProfessionalServicesMyOrder')
  const placeOrder = usePlaceOrder(seeOrders)
  const screen = useScreen()

  function pull() {
    choice.reload()
    evaluations.reload()
    others.restart()
  }
  function buy(one_level_id: Id, two_level_id: Id) {
    const goods_num = int(choice.quantity)
    const ordered = { service_id: service.id, one_level_id, two_level_id, goods_num }
    const amount = (Number(service.goods_price) * goods_num).toFixed(2)
    act(
      async () => (await askLogin()) && placeOrder(ProfessionalServicesApi.buyService<Placed | null>(ordered), amount),
      () => screen.isOnTop() && seeOrders(),
      (refusal) => {
        tellFailure(refusal)
        choice.reload() // it may be gone, or another by now
      },
    )
  }

  if (choice.service.state !== 'ready' && !choice.isOpen)
    return <Page {...choice.service} reload={pull} skeleton={<DetailPlaceholder />} />

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...others}
        _onRefresh={pull}
        hideEmptyCom
        ListHeaderComponent={
          <>
            <ServiceHead service={service} choose={choice.open} />
            {evaluations.data.length > 0 && (
              <EvaluationPreview service_id={service.id!} evaluation={evaluations.data[0]} />
            )}
            <RichSection title="咨询须知" richText={service.advice} />
            {(others.groupList.length > 0 || others.state === 'failed') && <Section title="推荐服务" />}
          </>
        }
        renderList={({ item }) => (
          <RowOrAdvert row={item}>
            <ServiceItemCard
              content={item}
              handleClick={({ id, service_type }) =>
                screen.replace(proServiceRoute(service_type), { id, service_type })
              }
            />
          </RowOrAdvert>
        )}
      />
      <ServiceBar choice={choice} />
      {choice.isOpen && <ServiceTypePicker choice={choice} confirm={buy} />}
      <TakedownButton id={service.id} module_type={TakedownModule.consulting} />
    </View>
  )
}
