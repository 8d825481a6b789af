import { quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import { AppStore } from '@/store/AppStore'
import { int, isOne, type Id } from '@/utils/values'
import { DISABLED, tellDisabled } from '../components/tellDisabled'
import type { Target } from './menus'

/** The link into the line that a route belongs to. */
const JUMP_IDS: Partial<Record<RouteName, number>> = {
  LocalECommerceMine: 129,
  LocalECommerceMyShop: 129,
  ReachHomeIndex: 111,
  ReachHomeMyServiceShop: 111,
  TakeDeliveryMine: 194,
  TakeDeliveryMyOrder: 194,
  ProfessionalServicesMine: 150,
  BenefitsIntegral: 145,
  SmMyRelase: 30,
  MyTidings: 127,
  MyHousing: 95,
  AdvertiseInterview: 63,
  AdvertiseJobCollect: 63,
  AdvertisePositionView: 63,
  AdvertiseHistory: 63,
  AdvertiseMyResume: 63,
  ShopkeeperCenter: 166,
}

const CLOSED = 2

const { navigate, open } = NavigationService

/** Opens what the centre offers, one tap at a time, and nothing once the user has gone elsewhere. */
export function useJumpPage(onClosed: () => void) {
  const act = useAction()
  const { isOnTop } = useScreen()

  return ({ routerName, parmas, orders }: Target) =>
    act(async () => {
      const isRefused = await isClosed(routerName)
      if (!isOnTop()) return
      if (isRefused) return orders ? open(orders) : onClosed()

      if (routerName === 'ApplyShopkeeper') {
        const answer = await HomeApi.getShopkeeperExamineInfo<{ status?: Id } | null>()
        if (!isOnTop()) return
        if (answer.code !== 200) return answer
        if (int(answer.data?.status) === DISABLED) return tellDisabled()
      }
      if (routerName === 'AdvertiseMyResume') {
        const answer = await RecruitmentApi.isAddResume<BaseResume | null>({ type: 1 })
        if (!isOnTop()) return
        return answer.code === 200 ? openResume(answer.data) : answer
      }
      open(routerName, parmas)
    })
}

/** Only a clear "closed" keeps the user out: the settings must open without a server too. */
async function isClosed(route: RouteName) {
  const platform_id = AppStore.getState().LoginReducer.appUserInfo?.present_platform_id
  const answer = await quietly(() =>
    CommonApi.changePlatfrom<{ is_open?: Id } | null>({ platform_id, jump_id: JUMP_IDS[route] ?? '' }),
  )
  return answer?.code === 200 && int(answer.data?.is_open) === CLOSED
}

interface BaseResume {
  is_exist_resume?: Id
  resume_id?: Id
}

const openResume = (resume: BaseResume | null) =>
  isOne(resume?.is_exist_resume)
    ? navigate('AdvertiseAddResumeTwo', { isAdd: 1, resume_id: resume!.resume_id!, type: 1 })
    : navigate('AdvertiseAddResumeWhite', { type: 1 })
