import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { SignButton } from '@/components/buttons/small'
import { useRest } from '@/components/buttons/useRest'
import { card, Cut, Line } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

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

/** What an expert offers. */
export default function MyService() {
  const services = usePagedList((page, limit) => getUserPublishServiceList<OwnService[]>({ page, limit }), [], {
    id: 'id',
  })
  const toggle = useToggle()
  const remove = useRemoval(services)
  const buttons = {
    putUpOrTakeOff(service: OwnService) {
      const held = {
        data: service,
        patch: (change: Partial<OwnService>) => services.patchRow(service, change),
        reload: services.refresh,
      }
      const send = (status: Id) => delPublishService({ id: service.id, status })
      toggle(held, 'status', send)
    },
    remove(service: OwnService) {
      const ask = () => confirm('确认删除此服务？')
      remove(
        service,
        async () => (await ask()) && delPublishService({ id: service.id, status: DELETED }),
        ({ msg }) => toast(msg),
      )
    },
  }

  return (
    <CardList
      {...services}
      draw={(service) => <Service {...service} />}
      drawButtons={(service) => <Buttons service={service} {...buttons} />}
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

interface ButtonsProps {
  service: OwnService
  putUpOrTakeOff(service: OwnService): void
  remove(service: OwnService): void
}

function Buttons({ service, putUpOrTakeOff, remove }: ButtonsProps) {
  const [shelf, arrow] = isOne(service.status) ? ['下架', 'down'] : ['上架', 'up']
  const isResting = useRest(shelf)
  const button = (title: string, picture: string, press: () => void) => (
    <SignButton title={title} picture={`${picture}.png`} onPress={isResting ? undefined : press} />
  )
  return (
    <>
      {button('编辑', '/ProfessionalServices/myService/edit', () => edit(service.id))}
      {button(shelf, `/moxBenefits/enterprise/${arrow}`, () => putUpOrTakeOff(service))}
      {button('删除', '/ProfessionalServices/myService/delete', () => remove(service))}
    </>
  )
}

const styles = StyleSheet.create({
  service: { flexDirection: 'row', gap: SW(20) },
  cover: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  sums: { flexWrap: 'wrap' },
  sold: { marginLeft: 'auto' },
})
