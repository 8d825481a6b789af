/*
 * Edits a freight scheme: its name, whether freight is charged, and a list of rules that price the
 * first and the further items by region. The form holds the whole scheme, and every `Rule` shows
 * one entry of the list and reports changes through callbacks, without state of its own. Saving
 * sends everything at once, but deleting a rule that the server already has is a request of its
 * own, made right after the confirmation.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopManageApi } from '@/api/ShopManageApi'
import type { PageHandle } from '@/components/basics/Page'
import { SignButton } from '@/components/buttons/small'
import { Line } from '@/components/cards/listing'
import { confirmDeletion } from '@/components/dialogs/confirm'
import { LongFormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { NumberFields } from '@/components/forms/NumberFields'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { RegionLink } from '@/components/pickers/PlaceRows'
import type { Region } from '@/components/pickers/RegionPicker'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { FreightKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isSame, listOf, type Id } from '@/utils/values'

/**
 * Its keys also give `FreightRule` its price fields and limit which names `number` in `Rule`
 * accepts.
 */
const UNPRICED = {
  first_count: '' as Id,
  first_freight_fee: '' as Id,
  keep_count: '' as Id,
  keep_freight_fee: '' as Id,
}

interface FreightRule extends Record<keyof typeof UNPRICED, Id> {
  /** Of one that the server has. */
  template_id?: Id
  address: string
  province_id: Id
  city_id: Id
  region_id?: Id
  street_name?: string
  allAddressInfo?: string
}

const NATIONWIDE: FreightRule = { ...UNPRICED, address: '全国', province_id: 0, city_id: '' }
/**
 * A new row is this very object, and `Rule` recognises it by identity. Adding a copy of it instead
 * would stop the page from scrolling to the new row.
 */
const NOWHERE: FreightRule = { ...UNPRICED, address: '', province_id: '', city_id: '' }

const EMPTY = { freight_name: '', freight_type: FreightKind.charged as Id, template_list: [NATIONWIDE] }

/** What a shop asks for sending its goods, in the whole country and in some regions: a new scheme, or one with an id above 0. */
export default function LocalECommerceEditFreightScheme({ freight_id }: { freight_id?: Id }) {
  const isStored = int(freight_id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isStored ? () => ShopManageApi.getEditFreightInfo<typeof EMPTY>({ freight_id }) : undefined,
      // A free scheme may have none.
      toForm: ({ template_list, ...scheme }) => ({
        ...scheme,
        template_list: listOf(template_list).length ? template_list : undefined,
      }),
      rules: [[({ freight_name }) => String(freight_name).trim(), '请输入运费模板名称！']],
      save({ template_list, ...named }) {
        // The rule's `template_id` goes out as `id`, with 0 for one the server doesn't have yet: a
        // stored rule 7 is sent with `id: 7`, one just added with `id: 0`. The rules are sent for
        // a free scheme as well.
        const freight_template_info = template_list.map((rule) => ({ ...rule, id: rule.template_id ?? 0 }))
        const scheme = { ...named, freight_template_info }
        return isStored
          ? ShopManageApi.editFreightInfo({ ...scheme, freight_id })
          : ShopManageApi.addFreightInfo(scheme)
      },
    },
    [freight_id],
  )
  const { form, change, typed, choice } = editing
  // Works on the list as it is when the change is applied, and returns a new list instead of
  // altering the old one, so `NATIONWIDE` and `NOWHERE` stay unpriced for the next use.
  const changeRules = (to: (rules: FreightRule[]) => FreightRule[]) =>
    change(({ template_list }) => ({ template_list: to(template_list) }))
  const page = useRef<PageHandle>(null)
  const act = useAction()

  // Only a rule with a `template_id` needs a request; one without exists in the form alone.
  // Declining the question returns before either happens.
  const remove = (at: number) => {
    const { template_id } = form.template_list[at]
    const drop = () => changeRules((rules) => rules.filter((_, i) => i !== at))
    act(async () => {
      if (!(await confirmDeletion('您确认要删除该收费模板吗？'))) return
      return template_id ? ShopManageApi.delShopFreightTemplate({ template_id }) : drop()
    }, drop)
  }

  // The rules are hidden while the scheme is free but stay in the form, so switching to free and
  // back loses no prices. Index 0 gets no `remove`, which keeps at least one rule in the list.
  return (
    <LongFormPage ref={page} editing={editing}>
      <TextRow title="运费板块名称：" {...typed('freight_name')} />
      <FormRow title="收费类型：">
        <Radios>
          <Radio label="收取运费" {...choice('freight_type', FreightKind.charged)} />
          <Radio label="包邮" {...choice('freight_type', FreightKind.free)} />
        </Radios>
      </FormRow>
      {isSame(form.freight_type, FreightKind.charged) && (
        <>
          <FormRow
            title="收费模版"
            right={<RowLink onPress={() => changeRules((rules) => [...rules, NOWHERE])}>添加地区</RowLink>}
          />
          {form.template_list.map((rule, at) => (
            <Rule
              key={at}
              rule={rule}
              fill={(news) => changeRules((rules) => rules.map((one, i) => (i === at ? { ...one, ...news } : one)))}
              // The first one is for the whole country.
              remove={at ? () => remove(at) : undefined}
              show={(part) => page.current?.scrollToPart(part)}
            />
          ))}
        </>
      )}
    </LongFormPage>
  )
}

/**
 * Without `remove` the rule counts as the nationwide one: it is titled so and offers neither
 * another region nor deletion.
 */
interface RuleProps {
  rule: FreightRule
  fill(news: Partial<FreightRule>): void
  remove?(): void
  /** Scrolls to it. */
  show(rule: View | null): void
}

function Rule({ rule, fill, remove, show }: RuleProps) {
  const box = useRef<View>(null)
  // A price that is null or undefined shows as an empty field. What is typed is stored as text, so
  // a number from the server turns into a string once it is edited.
  const number = (name: keyof typeof UNPRICED) => ({
    value: String(rule[name] ?? ''),
    onChangeText: (text: string) => fill({ [name]: text }),
  })
  // Trailing "全部" are cut off: "浙江省全部全部" becomes "浙江省". A rule without `allAddressInfo` gets an
  // empty title.
  const place = remove ? smallestNamed(rule.allAddressInfo) : '全国'
  const buttons = remove && (
    <Line style={styles.buttons}>
      <RegionLink title="更换地区" isAll={1} onRegion={(region) => fill(areaOf(region))} />
      <SignButton title={t('delete')} picture="/LocalECommerce/myShop/dele.png" onPress={remove} />
    </Line>
  )
  // The first edit replaces the row's object with a copy, so later layouts no longer match
  // `NOWHERE` and don't pull the page back while somebody is typing.
  return (
    <View
      ref={box}
      role="group"
      aria-label={place}
      style={styles.rule}
      // One just added stands below all others.
      onLayout={() => rule === NOWHERE && show(box.current)}
    >
      <FormRow title="范围：" right={buttons}>
        {place}
      </FormRow>
      <NumberFields fields={{ '首件数量：': number('first_count'), '首件运费：': number('first_freight_fee') }} />
      <NumberFields fields={{ '续件数量：': number('keep_count'), '续件运费：': number('keep_freight_fee') }} />
    </View>
  )
}

/**
 * Picks what a rule keeps of a region. `address` joins province, city and district without a
 * separator; the street is kept only in its own field. Prices aren't among the fields, so changing
 * the region leaves them as they were.
 */
const areaOf = ({ province_id, city_id, region_id, street_name, allAddressInfo, ...names }: Region) => ({
  address: names.province_name + names.city_name + names.region_name,
  province_id,
  city_id,
  region_id,
  street_name,
  allAddressInfo,
})

/** All of a place's parts, "全部", go without saying. */
const smallestNamed = (address: unknown) => String(address ?? '').replace(/^(.+?)(全部)+$/, '$1')

const styles = StyleSheet.create({
  rule: { ...CommonStyles.borderLine_1px, gap: SW(20), paddingBottom: SW(24) },
  buttons: { columnGap: SW(30) },
})
