import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { useEditForm } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { INVOICE_NAMES } from './Invoice'
import { companyLine } from './lines'

const empty = {
  title_type: 1 as Id,
  invoice_type: 1 as Id,
  invoice_content: 1 as Id,
  invoice_title: '',
  firm_name: '',
  taxpayer_num: '',
  register_address: '',
  register_phone: '',
  bank_name: '',
  bank_account: '',
  taker_name: '',
  taker_phone: '',
  taker_email: '',
}

/** What an invoice's page calls "商品内容" is offered here under another name. */
const CHOICES = [
  ['抬头类型', 'title_type', INVOICE_NAMES.title_type],
  ['发票类型', 'invoice_type', INVOICE_NAMES.invoice_type],
  ['发票内容', 'invoice_content', ['商品明细', '商品类型']],
] as const

interface Params {
  /** The order's. */
  id: Id
  order_sn: string
  /** A `CompanyLine`. */
  type: Id
}

/** Asks for the invoice of an order. All of the form goes out, and the server tells what it lacks. */
export default function ApplyInvoice({ id, order_sn, type }: Params) {
  const editing = useEditForm(
    {
      empty,
      save: (form) => companyLine(type).askInvoice({ ...form, order_id: id }),
      after(_, leave) {
        toast('提交成功，请耐心等待审核！')
        leave()
      },
    },
    [id, type],
  )
  const { form, typed, choice } = editing
  const field = (title: string, name: keyof typeof empty, keyboardType?: 'numeric') => (
    <TextRow title={title} placeholder="必填" keyboardType={keyboardType} {...typed(name)} />
  )

  return (
    <FormPage editing={editing} title="提交审核">
      <Text style={[look.cardTitle, styles.order]}>订单编号：{order_sn}</Text>
      {CHOICES.map(([title, name, labels]) => (
        <FormPart key={name} title={title}>
          <Radios>
            {labels.map((label, place) => (
              <Radio key={label} label={label} {...choice(name, place + 1)} />
            ))}
          </Radios>
        </FormPart>
      ))}
      {isOne(form.title_type) && field('发票抬头', 'invoice_title')}
      <Heading>单位信息</Heading>
      {(!isOne(form.title_type) || !isOne(form.invoice_type)) && field('单位名称', 'firm_name')}
      {field('纳税人识别号', 'taxpayer_num')}
      {field('注册地址', 'register_address')}
      {field('注册电话', 'register_phone', 'numeric')}
      {field('开户银行', 'bank_name')}
      {field('银行账户', 'bank_account')}
      <Heading>收票人信息</Heading>
      {field('姓名', 'taker_name')}
      {field('手机号', 'taker_phone', 'numeric')}
      {field('邮箱', 'taker_email')}
    </FormPage>
  )
}

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={[look.heading, styles.heading]}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  order: { marginVertical: SH(30) },
  heading: { marginTop: SH(40), marginBottom: SH(10) },
})
