import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { AddressForm } from '../../../components/addresses/AddressForm'
import { useAddressForm } from '../../../components/addresses/useAddressForm'
import { joined } from '../../../components/cards/listing'
import { MapRow } from '../../../components/pickers/PlaceRows'
import { useShellTitle } from '../../../hooks/useShellTitle'
import { int, type Id } from '../../../utils/values'

const { auditionAddressInfo, auditionAddressAdd, auditionAddressEdit } = RecruitmentApi

const LONGEST_NAME = 9

/** What the server calls the rest of the address. */
interface Street {
  street_name?: string
}
type Calls = Parameters<typeof useAddressForm>[1]

const calls: Calls = {
  by: 'name',
  rules: [[({ linkman }) => linkman.length <= LONGEST_NAME, '名字过长']],
  async info(asked) {
    const answer = await auditionAddressInfo<Awaited<ReturnType<Calls['info']>>['data'] & Street>(asked)
    const detail = answer.data?.street_name ?? ''
    return { ...answer, data: { ...answer.data, detail } }
  },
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
