import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { FormRow } from '@/components/forms/FormRow'
import { PickRow } from '@/components/forms/PickRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { askOption } from '@/components/pickers/ask'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'
import { NEW, serviceShop } from '../components/shopKinds'
import { ClassRow, EMPTY_OFFER, offerFields, OfferPage, toOffer, type ToldOffer } from './OfferForm'

/** How far ahead it can be booked, by `book_term` from 1 on. */
const TERMS = ['7天以内', '15天以内', '1个月以内', '2个月以内', '3个月以内']
const termOf = (book_term?: Id) => TERMS[int(book_term) - 1]

const AT_HOME = 1

const EMPTY = { ...EMPTY_OFFER, service_name: '', book_term: '' as Id }
type Told = ToldOffer & Partial<Pick<typeof EMPTY, 'service_name' | 'book_term'>>

/** A shop for home services puts up a service, or changes it. `template_id` is what a new one begins with; 0 for nothing. */
export default function LocalECommerceEditServiceType({ id = NEW, template_id }: { id?: Id; template_id?: Id }) {
  const isStored = int(id) > 0
  const disableEdit = !isStored && int(template_id) > 0
  const editing = useEditForm(
    {
      empty: { ...EMPTY, disableEdit },
      load: disableEdit
        ? () => FamilyShopManageApi.getServiceTemplateInfo<Told>({ service_template_id: template_id, type: 2 })
        : isStored
          ? () => FamilyShopManageApi.getEditServiceInfo<Told>({ service_id: id })
          : undefined,
      toForm: ({ book_term, ...told }) => ({ ...toOffer(told), book_term: termOf(book_term) && book_term }),
      save(form) {
        const service = {
          ...offerFields(form, isStored),
          service_name: form.service_name,
          service_type: AT_HOME,
          book_term: form.book_term,
          spec_list: form.spec_list,
          contain_goods_id: form.contain_goods_id,
        }
        return isStored
          ? FamilyShopManageApi.editShopService({ ...service, service_id: id, goods_id: id })
          : orSeePosted(FamilyShopManageApi.addShopService(service), 'LocalECommerceGoodsManagement', {
              comeType: serviceShop.comeType,
            })
      },
    },
    [id, template_id],
  )
  const { form, change, typed } = editing

  const edit = (editor: 'LocalECommerceEditSpecs' | 'LocalECommerceEditGoodsInfo') =>
    form.service_name
      ? NavigationService.navigate(editor, { info: form, type: serviceShop.comeType, returnData: change })
      : toast('请先填写服务名称')
  const act = useAction()
  const term = termOf(form.book_term)
  const askTerm = () =>
    act(async () => {
      const at = await askOption('选择', TERMS, term)
      if (at !== undefined) change({ book_term: at + 1 })
    })

  return (
    <OfferPage editing={editing} id={id} title="保存">
      <TextRow title="服务名称：" placeholder="必填" {...typed('service_name')} />
      <FormRow title="服务类型：">
        <Radios>
          <Radio label="上门服务" isChosen />
        </Radios>
      </FormRow>
      <ClassRow title="服务类别：" classes={FamilyClassifyApi.getServiceClassifyList} form={form} change={change} />
      <PickRow title="预约期限：" value={term} placeholder="选择时间" onPress={askTerm} />
      <TextRow title="限购数量：" placeholder="必填" inputMode="numeric" {...typed('limit_buy_num')} />
      <FormRow title="规　　格：" right={<RowLink onPress={() => edit('LocalECommerceEditSpecs')}>编辑规格</RowLink>} />
      <FormRow
        title="服务介绍："
        right={<RowLink onPress={() => edit('LocalECommerceEditGoodsInfo')}>编辑服务详情</RowLink>}
      />
    </OfferPage>
  )
}
