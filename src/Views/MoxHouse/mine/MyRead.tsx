import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { KeptHouses } from './KeptHouses'

export default function MyRead() {
  return <KeptHouses ask={HouseAgencyApi.userReadLogList} />
}
