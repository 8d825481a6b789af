/*
 * Holds the values and rules of a new post and sends it. `save` creates the post, `settle` then
 * deals with its fee, and `after` puts the post's page in place of the form. The post exists as
 * soon as `addPublishHandGoods` has succeeded, so a declined or failed payment mustn't lead back
 * to the form, where sending again would ask for a second post.
 */
import { isLost, quietly } from '@/api/client/ApiClient'
import { CarApi } from '@/api/CarApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import type { ReadFlag } from '@/components/agreement/AgreementTick'
import { askPosted } from '@/components/dialogs/askPosted'
import { confirm } from '@/components/dialogs/confirm'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import type { Region } from '@/components/pickers/RegionPicker'
import type { VideoEntry } from '@/components/upload/VideoUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { checkPhone, checkPrice } from '@/utils/validators'
import { isOne, type Id } from '@/utils/values'
import { CarType, GoodsType, PublishType } from '../codes'
import { buyPost, payPost } from './payPost'

/**
 * Id and name are cleared together, so that the name on show doesn't outlast the id that is sent.
 */
export const NO_MODEL = { car_classify: '' as Id, car_classify_name: '' }

/**
 * Gives both the starting values and, through `typeof empty`, the type of the form. The casts
 * widen what the literals would pin down, such as an empty list.
 */
const empty = {
  goods_name: '',
  publish_type: PublishType.sale as number,
  /** 1 for "面议", 2 for a price. */
  is_meet_discuss: 2,
  goods_price: '',
  label_id: [] as Id[],
  phone: '',
  place: {} as Partial<Region>,
  address: '',
  goods_desc: '',
  goods_pic: [] as string[],
  video: [] as VideoEntry[],
  is_read: 2 as ReadFlag,

  car_type: CarType.light as number,
  ...NO_MODEL,
  /** "不限": no particular model. */
  isAnyModel: false,
  car_color: '',
  buy_year_id: '' as Id,
  buy_year: '',
  car_license_time_id: '' as Id,
  car_license_time: '',
  car_kilometer_num_id: '' as Id,
  car_kilometer_num: '',
  car_emissions: '',
}

/** What is hidden goes out as it stands. */
function fieldsOf(goods_type: number, form: typeof empty) {
  const { goods_name, publish_type, is_meet_discuss, goods_price, phone, address, goods_desc, place } = form
  const { car_type, car_classify, car_color, car_emissions } = form
  const { buy_year_id, car_license_time_id, car_kilometer_num_id } = form
  // Just the first video goes out, and the uploader accepts no more than one. With none, `video`
  // is undefined and both of its fields become ''.
  const [video] = form.video
  // Lists are sent as text: labels 3 and 8 become "3,8", an empty list "". For goods the last
  // spread gets `false` and adds nothing, so the vehicle fields are left out altogether.
  return {
    goods_type,
    goods_name,
    publish_type,
    is_meet_discuss,
    goods_price,
    phone,
    address,
    goods_desc,
    label_id: form.label_id.join(),
    goods_pic: form.goods_pic.join(),
    goods_video: video?.file_path ?? '',
    video_pic: video?.video_pic ?? '',
    province_id: place.province_id ?? '',
    city_id: place.city_id ?? '',
    region_id: place.region_id ?? '',
    street_id: place.street_id,
    ...(goods_type === GoodsType.cars && {
      car_type,
      car_classify,
      car_color,
      car_emissions,
      buy_year_id,
      car_license_time_id,
      car_kilometer_num_id,
    }),
  }
}

interface Published {
  goods_id: Id
  /** 1 when a fee is due. */
  is_pay?: Id
  /** In yuan. */
  pay_money?: Id
}

const AGREEMENT = 28
const loadAgreement = () => quietly(() => CarApi.new_Agreement<{ title?: string }>({ scene: AGREEMENT }))

/**
 * The form of a new post. Nothing edits one that exists: from then on its own page takes the form's place, however the
 * payment of its fee has ended.
 */
export function usePostForm(goods_type: number) {
  const screen = useScreen()
  const payOrder = useOrderPayment()
  // Replaces the form instead of pushing onto it, so going back doesn't lead to a form that was
  // already sent.
  const seePost = (id: Id) => screen.replace('SmPostingDetails', { id })
  const { noteMade } = useMadeOrder(seePost)
  // It may have failed, which nobody is told.
  const { data: agreement } = useLoad(loadAgreement, [], { onReturn: true })
  // The default keeps "undefined" out of the message about the agreement while its title hasn't
  // loaded.
  const { title = '' } = agreement

  async function settle({ goods_id, is_pay, pay_money }: Published) {
    // Comes before the steps for the fee, so the id is noted however they end.
    noteMade(goods_id)
    // A free post is still bought, with an empty `pay_type`. With `is_pay` 1 and `pay_money` 5 the
    // user is asked about 5元, and declining just ends `settle`, so the post's page follows all the
    // same.
    if (!isOne(is_pay))
      await buyPost(goods_id, '') // if that fails, the post's page says how it stands
    else if (await confirm(`发布本条信息需支付${pay_money}元信息费，是否去支付？`))
      await payPost(payOrder, goods_id, pay_money)
  }

  // A rule is met when its check is truthy. A sale with no pictures fails because a `length` of 0
  // is falsy, while a wanted post passes before its pictures are counted.
  const editing = useEditForm({
    empty,
    rules: [
      [({ phone }) => checkPhone(phone), '请输入有效的手机号！'],
      [({ is_meet_discuss, goods_price }) => isOne(is_meet_discuss) || checkPrice(goods_price), '请输入有效价格'],
      [({ publish_type, goods_pic }) => publish_type === PublishType.wanted || goods_pic.length, '至少上传一张图片'],
      [({ is_read }) => is_read === 1, `请阅读并同意${title}！`],
    ],
    async save(form) {
      const answer = await SecondHandApi.addPublishHandGoods<Published>(fieldsOf(goods_type, form))
      // The post may exist although no usable answer came, or a 200 came without its id. There is
      // nothing to pay for or to open then, so the user is asked and can look through their own
      // posts. Returning no answer keeps this apart from both success and refusal.
      if (isLost(answer) || (answer.code === 200 && !answer.data?.goods_id)) {
        if (await askPosted()) NavigationService.push('SmMyRelase')
        return
      }
      // Awaited, so the answer is returned only when the matter of the fee is over. Other codes
      // skip it and are returned as they came.
      if (answer.code === 200) await settle(answer.data)
      return answer
    },
    after: ({ data }) => seePost(data.goods_id),
  })
  return { ...editing, agreementTitle: title }
}

export type PostEditing = ReturnType<typeof usePostForm>
