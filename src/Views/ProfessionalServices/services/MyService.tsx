import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '../../../api/ProfessionalServicesApi'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { SignButton } from '../../../components/buttons/small'
import { card, Cut, Line } from '../../../components/cards/listing'
import { confirm } from '../../../components/dialogs/confirm'
import { CardList } from '../../../components/lists/CardList'
import { Photo } from '../../../components/media/Picture'
import { usePagedList } from '../../../hooks/usePagedList'
import { useRemoval } from '../../../hooks/useRemoval'
import { useToggle } from '../../../hooks/useToggle'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { isOne, type Id } from '../../../utils/values'

interface OwnService {
  id: Id
  service_cover: string
  service_name: string
  level_one_name: string
  level_two_name: string
  goods_price: Id
  /** What it costs elsewhere. */
  market_price: Id
  sales_num: Id
  /** 1: customers find it. */
  status: Id
}

const { delPublishService, getUserPublishServiceList } = ProfessionalServicesApi
const DELETED = -1
const NEW = -1

const edit = (id: Id) => NavigationService.navigate('ProfessionalServicesNewServices', { id })
const said = ({ msg }: { msg: string }) => toast(msg)

/** What an expert offers. */
export default function MyService() {
  const services = usePagedList((page, limit) => getUserPublishServiceList<OwnService[]>({ page, limit }), [], {
    id: 'id',
  })
  const toggle = useToggle()
  const remove = useRemoval(services)

  return (
    <CardList
      {...services}
      draw={(service) => <Service {...service} />}
      drawButtons={(service) => {
        const { id, status } = service
        const held = { data: service, patch: (change: Partial<OwnService>) => services.patchRow(service, change) }
        return (
          <>
            <SignButton title="编辑" picture="/ProfessionalServices/myService/edit.png" onPress={() => edit(id)} />
            <SignButton
              title={isOne(status) ? '下架' : '上架'}
              picture={`/moxBenefits/enterprise/${isOne(status) ? 'down' : 'up'}.png`}
              onPress={() =>
                toggle(
                  { ...held, reload: services.refresh },
                  'status',
                  (to) => delPublishService({ id, status: to }),
                  (_, answer) => said(answer),
                )
              }
            />
            <SignButton
              title="删除"
              picture="/ProfessionalServices/myService/delete.png"
              onPress={() =>
                remove(
                  service,
                  async () => (await confirm('确认删除此服务？')) && delPublishService({ id, status: DELETED }),
                  said,
                )
              }
            />
          </>
        )
      }}
    >
      <GuardedButton title="添加" uploadTo={() => edit(NEW)} />
    </CardList>
  )
}

const Service = (service: OwnService) => (
  <View style={styles.service}>
    <Photo uri={service.service_cover} style={styles.cover} />
    <View style={card.beside}>
      <Cut lines={2} style={look.cardTitle}>
        {service.service_name}
      </Cut>
      <Cut>
        {service.level_one_name}
        {'  '}
        {service.level_two_name}
      </Cut>
      <Line style={styles.sums}>
        <Text style={card.price}>
          <Text style={card.yuan}>￥</Text>
          {service.goods_price}
        </Text>
        <Text style={look.hint}>线下:￥{service.market_price}</Text>
        <Text style={[look.time, styles.sold]}>{service.sales_num}人付款</Text>
      </Line>
    </View>
  </View>
)

const styles = StyleSheet.create({
  service: { flexDirection: 'row', gap: SW(20) },
  cover: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  sums: { flexWrap: 'wrap' },
  sold: { marginLeft: 'auto' },
})
