import { HouseOptionApi } from '@/api/HouseOptionApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { ContactRows } from '@/components/forms/ContactRows'
import { FormPage } from '@/components/forms/FormPage'
import { NumberRow } from '@/components/forms/NumberRow'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { DealRow } from './listingRows'

const kinds = {
  label: '房源类型',
  load: () => HouseOptionApi.entrustTypeList<Record<string, Id>[]>({ type: 2 }),
  idKey: 'type_id',
  nameKey: 'type_name',
}

const empty = {
  publish_type: 1,
  house_type: '' as Id,
  type_name: '',
  address: '',
  house_area: '',
  house_price: '',
  linkman: '',
  sex: 1,
  phone: '',
}

/** Hands a property to the agencies, in place of publishing it. */
export default function EntrustPublish() {
  const { isOnTop } = useScreen()
  const editing = useEditForm({
    empty,
    save: ({ type_name, ...record }) =>
      orSeePosted(HousePublishApi.entrustPublish(record), 'LandlordEntrustment', { publish_type: 2 }),
    after({ msg }, leave) {
      const isWatched = isOnTop()
      toast(msg)
      leave()
      if (isWatched) NavigationService.navigate('HousePublish')
    },
  })
  const { typed, choice, named } = editing

  return (
    <FormPage editing={editing} title={t('upload')}>
      <DealRow choice={(deal) => choice('publish_type', deal)} />
      <ChoiceRow {...kinds} {...named('house_type', 'type_name')} />
      <TextRow title="地址" {...typed('address')} />
      <NumberRow title="面积" {...typed('house_area')} />
      <NumberRow title="报价" {...typed('house_price')} />
      <ContactRows editing={editing} name="linkman" />
    </FormPage>
  )
}
