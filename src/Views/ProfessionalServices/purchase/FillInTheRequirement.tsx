import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Price } from '@/components/cards/Price'
import { ContactRows } from '@/components/forms/ContactRows'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { askLogin } from '@/hooks/askLogin'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { checkPhone } from '@/utils/validators'
import type { Id } from '@/utils/values'
import { NeedType } from '../codes'
import { usePlaceOrder, type Placed } from './usePlaceOrder'

const empty = {
  need_type: NeedType.person as number,
  company_name: '',
  user_name: '',
  sex: 1,
  phone: '',
  need_desc: '',
  need_pic: [] as string[],
}

interface Params {
  /** Of the service. */
  id: Id
  service_type: Id
  price?: number
}

/** Orders a service by what is needed of it. The user's orders take the form's place. */
export default function FillInTheRequirement({ id, service_type, price }: Params) {
  const { replace } = useScreen()
  const seeOrders = () => replace('ProfessionalServicesMyOrder')
  const placeOrder = usePlaceOrder(seeOrders)
  const editing = useEditForm({
    empty: { ...empty, price: (price?.toFixed(2) ?? '') as Id },
    // No link is believed on the price, nor an address that is loaded anew: their numbers are texts.
    load: price ? undefined : () => ProfessionalServicesApi.getDevScienceInfo<{ service_price?: Id }>({ id }),
    toForm: ({ service_price: price }) => ({ price }),
    rules: [[({ phone }) => checkPhone(phone), '请输入有效的手机号！']],
    async save({ need_pic, price, ...form }) {
      if (!(await askLogin())) return
      const need = { id, service_type, ...form, need_pic: need_pic.join() }
      return placeOrder(ProfessionalServicesApi.addNeed<Placed | null>(need), price)
    },
    after: seeOrders,
  })
  const { form, typed, choice, pictures } = editing

  return (
    <FormPage editing={editing} title="提交">
      <FormRow title="需求所属">
        <Radios>
          <Radio label="个人" {...choice('need_type', NeedType.person)} />
          <Radio label="企业" {...choice('need_type', NeedType.company)} />
        </Radios>
      </FormRow>
      {form.need_type === NeedType.company && (
        <TextRow title="企业名称" placeholder="请填写企业名称" {...typed('company_name')} />
      )}
      <ContactRows editing={editing} name="user_name" phoneTitle="联系方式" />
      <TextPanel title="需求描述" placeholder="输入详细描述……" {...typed('need_desc')} />
      <FormPart title="图片">
        <MultiImageUploader numShow {...pictures('need_pic')} />
      </FormPart>
      <FormRow title="订单金额：">
        <Price amount={form.price} />
      </FormRow>
    </FormPage>
  )
}
