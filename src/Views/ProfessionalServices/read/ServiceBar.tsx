import { CollectSign, DetailBar } from '@/components/bars/DetailBar'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { useAction } from '@/hooks/useAction'
import { color } from '@/styles'
import { ProServiceType } from '@/utils/numberings'
import { useCollect } from '../components/useCollect'
import type { ConsultingService, ServiceChoice } from '../purchase/useServiceChoice'

const service_type = ProServiceType.consulting

/** The foot of the page: collects the service, asks about it, or opens its purchase. */
export function ServiceBar({ choice }: { choice: ServiceChoice }) {
  const { service, shown, open } = choice
  const act = useAction()
  const collect = useCollect(service, service_type, shown.id)
  return (
    <DetailBar
      buttons={[
        { title: '在线咨询', ground: color.orange, onPress: () => act(() => chatAbout(shown)) },
        { title: '立即购买', onPress: open },
      ]}
    >
      <CollectSign is_collect={shown.is_collect} onPress={collect} />
    </DetailBar>
  )
}

const chatAbout = ({ id, cover_pic, title, consulting_service_num, ...service }: ConsultingService) =>
  openChat({
    fromType: ChatFromType.professionalService,
    id,
    infoShow: true,
    customData: {
      id,
      service_type,
      type: 2,
      service_cover: cover_pic,
      service_name: title,
      user_name: service.user_name,
      employment_name: service.employment_name,
      service_price: service.service_price,
      goods_price: service.goods_price,
      chat_num: consulting_service_num,
    },
  })
