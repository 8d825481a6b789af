import { useEffect, useEffectEvent } from 'react'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { proveName } from '@/components/dialogs/proveName'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { HouseRouteKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { HouseIdentity } from '../codes'
import { PublishKinds } from '@/components/lists/PublishKinds'

const { navigate } = NavigationService

const openForm = (type: number) => navigate('HousePublishInfo', { type, id: '' })

const WANTED = { title: '求租求购', open: () => navigate('HouseRentPublish', { id: '' }) }
const KINDS = [
  { title: '二手房', open: () => openForm(HouseRouteKind.secondHandHome) },
  { title: '出租房', open: () => openForm(HouseRouteKind.rental) },
  { title: '商业地产', open: () => navigate('HousePublishTwo') },
  WANTED,
  { title: '生意转让', open: () => openForm(HouseRouteKind.transfer) },
]

/** Agents and agencies publish under a proved name, and look for no home themselves. */
export default function HousePublish() {
  const { data } = useLoad(() => HouseOptionApi.userIdentity<{ user_identity: Id }>(), [])
  const isAgent = [HouseIdentity.agent, HouseIdentity.agency].some((one) => one === int(data.user_identity))

  const act = useAction()
  const { close } = useScreen()
  const prove = useEffectEvent(() =>
    act(async () => {
      if ((await proveName('发布信息需要实名认证可发布，现在去实名认证吗？')) === false) close()
    }),
  )
  useEffect(() => {
    if (isAgent) prove()
  }, [isAgent])

  return (
    <PublishKinds
      title="我要发布"
      line="请选择您发布的类型，以便我们提供更精准的服务"
      kinds={isAgent ? KINDS.filter((kind) => kind !== WANTED) : KINDS}
    />
  )
}
