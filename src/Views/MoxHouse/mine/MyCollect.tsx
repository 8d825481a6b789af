import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { KeptHouses } from './KeptHouses'

export default function MyCollect() {
  return <KeptHouses ask={HouseAgencyApi.userCollectList} />
}
