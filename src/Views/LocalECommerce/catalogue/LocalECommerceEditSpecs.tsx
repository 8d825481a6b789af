import { FormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { GoodsSpec } from '@/components/purchase/purchase'
import { useSubform } from '@/hooks/useEditForm'
import { int, type Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'
import { Extras } from './components/Extras'
import { figuresOf } from './components/figures'
import { SpecKeys } from './components/SpecKeys'
import { SpecRowPart } from './components/SpecRowPart'
import { NO_SPECS, rowsOf, type Priced, type SpecKey, type Specs } from './specifications'

interface Info extends Specs {
  goods_name: string
  service_name: string
  /** It comes from a template, which says how many specifications there are. */
  disableEdit: boolean
}

interface Params {
  /** The form that this is a part of. */
  info?: Partial<Info>
  type?: Id
  /** Changes the form: by what was saved, and meanwhile by every change of keys and values. */
  returnData(change: Partial<Specs> | ((form: Specs) => Partial<Specs>)): void
}

/** How goods or a service are sold: at one price, or with a price for every combination of colour, size and so on. */
export default function LocalECommerceEditSpecs({ info = {}, type, returnData }: Params) {
  const kind = shopKindOf(type)
  const editing = useSubform({
    empty: { ...NO_SPECS, ...info },
    handBack({ goods_spec, spec_list, goods_spec_list, ...form }) {
      const { supply_price, goods_price, market_price, goods_stock, spec_pic, contain_goods_id } = form
      returnData(
        int(goods_spec) === GoodsSpec.several
          ? { goods_spec, goods_spec_list, spec_list }
          : { goods_spec, supply_price, goods_price, market_price, goods_stock, spec_pic, contain_goods_id },
      )
    },
  })
  const { form, change, choice } = editing
  const fixed = info.disableEdit && { onPress: undefined }

  const changeKeys = (spec_list: SpecKey[]) => {
    const changed = (now: Specs) => ({ spec_list, goods_spec_list: rowsOf(spec_list, now.goods_spec_list) })
    change(changed)
    returnData(changed)
  }
  const changeRow = (ids: string, to: (now: Priced) => Partial<Priced>) =>
    change(({ goods_spec_list }) => ({
      goods_spec_list: goods_spec_list.map((row) => (row.spec_value_ids === ids ? { ...row, ...to(row) } : row)),
    }))

  return (
    <FormPage editing={editing}>
      <FormRow title={`${kind.called}名称：`}>{info.goods_name || info.service_name}</FormRow>
      <FormRow title="商品规格：">
        <Radios>
          <Radio label="单规格" {...choice('goods_spec', GoodsSpec.single)} {...fixed} />
          <Radio label="多规格" {...choice('goods_spec', GoodsSpec.several)} {...fixed} />
        </Radios>
      </FormRow>
      {int(form.goods_spec) === GoodsSpec.several ? (
        <>
          <SpecKeys kind={kind} keys={form.spec_list} change={changeKeys} />
          {form.goods_spec_list.map((row) => (
            <SpecRowPart
              key={row.spec_value_ids}
              kind={kind}
              row={row}
              change={(to) => changeRow(row.spec_value_ids, to)}
            />
          ))}
        </>
      ) : (
        <>
          {figuresOf(form, change).map(({ title, field }) => (
            <FormRow key={title} title={title}>
              {field}
            </FormRow>
          ))}
          <Extras kind={kind} priced={form} change={change} />
        </>
      )}
    </FormPage>
  )
}
