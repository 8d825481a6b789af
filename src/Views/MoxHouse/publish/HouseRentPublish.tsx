import { useState } from 'react'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { TopTabList } from '@/components/bars/tabs'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { ContactRows } from '@/components/forms/ContactRows'
import { FormPage } from '@/components/forms/FormPage'
import { NumberRow } from '@/components/forms/NumberRow'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { AddressTextRow } from '@/components/pickers/PlaceRows'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { HouseListKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { usePublishForm } from './usePublishForm'

const empty = {
  title: '',
  residential_quarters: '',
  house_rent: '',
  house_area: '',
  linkman: '',
  sex: 1,
  phone: '',
  requirement: '',
}

/** `publish_type`, in the order of the tabs. */
const TO_RENT = 1
const TO_BUY = 2
const TABS = [
  { type_id: TO_RENT, type_name: t('askForRent') },
  { type_id: TO_BUY, type_name: t('wantToBuy') },
]

/** Without an `id` it is a new post; `type` is what the edited one looks for. */
export default function HouseRentPublish({ id, type }: { id?: Id; type?: Id }) {
  const { replace } = useScreen()
  const [publish_type, setType] = useState(int(type) === TO_BUY ? TO_BUY : TO_RENT)
  const sent = ({ house_rent, house_area, ...post }: typeof empty) => ({
    publish_type,
    ...post,
    ...(publish_type === TO_RENT ? { house_rent } : { house_area }),
  })
  const editing = usePublishForm({
    kind: HouseListKind.houseWanted,
    id,
    empty,
    load: () => HouseAgencyApi.userRankBuyInfo<typeof empty>({ id }),
    toForm: (post) => post,
    add: (post) =>
      orSeePosted(HousePublishApi.addSeekRentBuyHouse(sent(post)), 'RentAndPurchase', { first: publish_type }),
    edit: (post, id) => HouseAgencyApi.editUserRankBuy({ ...sent(post), id }),
    seeList: () => replace('RentAndPurchase'),
  })
  const { typed, change } = editing

  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={publish_type} handleClick={setType} />
      <FormPage editing={editing} title={id ? '保存' : t('upload')}>
        <TextRow title="标题" {...typed('title')} />
        <AddressTextRow
          title="小区名称"
          {...typed('residential_quarters')}
          onPlace={(residential_quarters) => change({ residential_quarters })}
        />
        {publish_type === TO_RENT ? (
          <NumberRow title="租金" placeholder="请填写(0元表示面议)" {...typed('house_rent')} />
        ) : (
          <NumberRow title="面积( 平米 )" {...typed('house_area')} />
        )}
        <ContactRows editing={editing} name="linkman" />
        <TextPanel title="要求填写" placeholder="输入填写要求" {...typed('requirement')} />
      </FormPage>
    </>
  )
}
