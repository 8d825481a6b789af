import { RecruitmentApi } from '@/api/RecruitmentApi'
import { AddressForm } from '@/components/addresses/AddressForm'
import { useAddressForm } from '@/components/addresses/useAddressForm'
import { joined } from '@/components/cards/listing'
import { MapRow } from '@/components/pickers/PlaceRows'
import { useShellTitle } from '@/hooks/useShellTitle'
import { int, type Id } from '@/utils/values'
import { interviewAddress } from '../components/interviewAddress'

const { auditionAddressAdd, auditionAddressEdit } = RecruitmentApi

const LONGEST_NAME = 9

const calls: Parameters<typeof useAddressForm<'name'>>[1] = {
  by: 'name',
  rules: [[({ linkman }) => linkman.length <= LONGEST_NAME, '名字过长']],
  info: interviewAddress,
  add: ({ detail, ...address }) => auditionAddressAdd({ ...address, street_name: detail, address_detail: detail }),
  edit: ({ detail, ...address }) => auditionAddressEdit({ ...address, street_name: detail, address_detail: detail }),
}

/** A new address for interviews, or with an id above 0 one to be edited. */
export default function AdvertiseAddressAdd({ id = -1 }: { id?: Id }) {
  useShellTitle(int(id) > 0 ? '地址编辑' : '地址新增')
  const editing = useAddressForm(id, calls)
  const { province_name, city_name, region_name } = editing.form
  return (
    <AddressForm editing={editing}>
      <MapRow title="面试地址：" place={joined(' ', province_name, city_name, region_name)} onPlace={editing.change} />
    </AddressForm>
  )
}
