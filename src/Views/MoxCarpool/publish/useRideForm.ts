import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { carpoolKinds } from '@/components/cards/CarpoolItemCard'
import { confirm } from '@/components/dialogs/confirm'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { visit } from '@/hooks/visit'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { Review } from '@/utils/numberings'
import { int, isOne, isSum, type Id } from '@/utils/values'
import { askTerms, payRide, type Terms } from './payRide'
import { EMPTY, fieldsOf, type Vehicle } from './rows'

interface Published {
  publish_id: Id
  is_free_count?: Id
}

const FEE_DUE = 2

/**
 * The form of a new post. Nothing edits one that exists: from then on its owner's posts take the form's place, however
 * the payment of its fee has ended.
 */
export function useRideForm(type: number) {
  const screen = useScreen()
  const payOrder = useOrderPayment()
  const seePosts = () => screen.replace('MyUpload')
  const { noteMade } = useMadeOrder(seePosts)

  /** Who offers a vehicle must have one that is approved, and is led to where it is registered. */
  async function askVehicle(): Promise<Answer<Vehicle> | undefined> {
    const application = await CarApi.carApplyInfo<{ is_apply?: Id; examine_status?: Id }>()
    if (application.code !== 200) return application as Answer<Vehicle>
    const { is_apply, examine_status } = application.data
    if (isOne(is_apply) && int(examine_status) === Review.approved) return CarApi.carInfo<Vehicle>()
    if (!(await confirm('您还没有注册车辆信息，请前去注册！'))) return void screen.close()
    if (await visit(() => NavigationService.navigate('MinBus'))) return askVehicle()
  }

  async function settle({ publish_id, is_free_count }: Published, { price, is_examine = 1 }: Terms) {
    noteMade(publish_id)
    if (int(is_free_count) === FEE_DUE) {
      // Without its price no fee is taken: the user is told, and the post waits for it.
      if (isSum(price) && !(await confirm(`发布本条信息需支付${price}元信息费，是否去支付？`))) return
      if (!(await payRide(payOrder, publish_id, price))) return
    }
    toast(isOne(is_examine) ? '你发布的任务已进入审核，审核通过后将自动上架' : '发布成功~')
  }

  return useEditForm({
    empty: EMPTY,
    load: carpoolKinds.get(type)?.hasVehicle ? askVehicle : undefined,
    toForm: (vehicle) => ({ vehicle, phone: vehicle.phone, max_load: vehicle.max_load }),
    rules: [[({ is_read }) => is_read === 1, '您还没阅读并同意免责声明及注意事项！']],
    async save(form) {
      const terms = quietly(() => askTerms(type)) // together with the post: what its fee is by now
      const posting = CarpoolApi.addUserPublish<Published>(fieldsOf(type, form))
      const answer = await orSeePosted(posting, 'MyUpload')
      if (answer?.code === 200) await settle(answer.data ?? {}, (await terms)?.data ?? {})
      return answer
    },
    after: seePosts,
  })
}
