import { useState } from 'react'
import type { Answer } from '@/api/client/operation'
import { quietly } from '@/api/client/ApiClient'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { PickRow } from '@/components/forms/PickRow'
import { RetryLink } from '@/components/forms/RowButton'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Review } from '@/utils/numberings'
import { checkPrice } from '@/utils/validators'
import { int, isSame, isSum, type Id } from '@/utils/values'

const EMPTY = {
  title: '',
  goods_price: '',
  market_price: '',
  company_id: '' as Id,
  company_name: '',
  service_type_id: '' as Id,
  service_type_name: '',
  service_business_id: '' as Id,
  service_business_name: '',
  desc: '',
  pic: [] as string[],
  examine_status: '' as Id,
  examine_reason: '',
}
type EditedService = Omit<typeof EMPTY, 'pic'> & { pic: string }

const NO_BUSINESS = { service_business_id: '', service_business_name: '' }

const UNIT = {
  label: '价格单位',
  title: '金额单位',
  idKey: 'id',
  nameKey: 'set_name',
  load: () => ProServiceApi.selectCompanyList<Record<string, Id>[]>(),
}
const classes = (label: string, load: () => Promise<Answer<Record<string, Id>[]>>) => ({
  label,
  title: label,
  idKey: 'id',
  nameKey: 'classify_name',
  load,
})
/** The options depend on what the user is an expert of. */
const TYPE = classes('服务类型', async () => {
  const identity = await ProServiceApi.getUserIdentity<{ classify_id: Id }>()
  if (identity.code !== 200) return identity as Answer<never>
  return ProServiceApi.selectServiceOneLevel({ classify_id: identity.data.classify_id })
})
const businessOf = (one_classify_id: Id) =>
  classes('服务业务', () => ProServiceApi.selectServiceTwoLevel({ one_classify_id }))

/** What the platform leaves of a price. */
const askSettlement = (money: string) => ProfessionalServicesApi.getSystemServiceMoneyInfo<{ money: Id }>({ money })
/** In whole cents. Reckoning would lose one where the number is a little less than its text. */
const settled = ({ money }: { money?: Id }) => (isSum(money) ? `${Number(`${money}`.replace(/(\.\d\d).*/, '$1'))}` : '')

/** Puts up a service, or with an `id` above 0 changes it. */
export default function NewServices({ id }: { id?: Id }) {
  const isEdited = int(id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isEdited ? () => ProfessionalServicesApi.getEditServiceInfo<EditedService>({ id }) : undefined,
      toForm: ({ pic, ...service }) => ({ ...service, pic: pic ? [pic] : [] }),
      rules: [
        [({ goods_price }) => checkPrice(goods_price), '请输入有效的服务价格！'],
        [({ market_price }) => checkPrice(market_price), '请输入有效的线下价格！'],
      ],
      async save({ title, goods_price, market_price, company_id, service_type_id, service_business_id, desc, pic }) {
        const settlement = await askSettlement(goods_price) // the one on show may be that of a former price
        if (settlement.code !== 200) return settlement
        const service = {
          title,
          goods_price,
          sys_goods_price: settled(settlement.data),
          market_price,
          company_id,
          service_type_id,
          service_business_id,
          desc,
          pic: pic.join(),
        }
        return isEdited
          ? ProfessionalServicesApi.editPublishService({ ...service, id })
          : orSeePosted(
              ProfessionalServicesApi.addPublishService({ ...service, money: '' }),
              'ProfessionalServicesMyService',
            )
      },
    },
    [id],
  )
  const { form, change, typed, named, pictures } = editing
  const { goods_price, service_type_id } = form

  /** What was typed since the price field has got the focus: it begins anew, and left as it is keeps the former price. */
  const [price, setPrice] = useState<string>()
  const isSettled = price === undefined && !!goods_price
  const settlement = useLoad(() => quietly(() => askSettlement(goods_price)), [goods_price], { when: isSettled })

  return (
    <FormPage editing={editing} title={t('sure')}>
      {isEdited && <FormRow title="审核结果">{reviewText(form)}</FormRow>}
      <TextRow title="服务标题" {...typed('title')} />
      <NumberRow
        title="服务价格"
        maxLength={18}
        value={price ?? typed('goods_price').value}
        onFocus={() => setPrice('')}
        onBlur={() => setPrice(undefined)}
        onChangeText={(text) => {
          setPrice(text)
          change({ goods_price: text })
        }}
      />
      <TextRow
        title="结算价格"
        editable={false}
        value={settled(settlement.data)}
        right={<RetryLink {...settlement} />}
      />
      <NumberRow title="线下价格" {...typed('market_price')} />
      <ChoiceRow {...UNIT} {...named('company_id', 'company_name')} />
      <ChoiceRow
        {...TYPE}
        value={form.service_type_name}
        onChoose={(type, name) =>
          change({
            service_type_id: type,
            service_type_name: name,
            ...(!isSame(type, service_type_id) && NO_BUSINESS),
          })
        }
      />
      {service_type_id ? (
        <ChoiceRow
          key={service_type_id}
          {...businessOf(service_type_id)}
          {...named('service_business_id', 'service_business_name')}
        />
      ) : (
        <PickRow title="服务业务" onPress={() => toast('请先选择服务类型')} />
      )}
      <TextPanel title="服务介绍" placeholder="" {...typed('desc')} />
      <FormPart title="服务详情">
        <MultiImageUploader maxLength={1} {...pictures('pic')} />
      </FormPart>
    </FormPage>
  )
}

const REVIEWS = new Map([
  [Review.waiting, '正在审核'],
  [Review.approved, '审核通过'],
])

const reviewText = ({ examine_status, examine_reason }: typeof EMPTY) =>
  int(examine_status) === Review.refused ? `审核失败：${examine_reason}` : (REVIEWS.get(int(examine_status)) ?? '')
