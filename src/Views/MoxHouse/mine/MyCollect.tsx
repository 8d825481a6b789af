import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { KeptHouses } from './KeptHouses'

export default () => <KeptHouses ask={HouseAgencyApi.userCollectList} />
