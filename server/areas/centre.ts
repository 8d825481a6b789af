// What the user centre asks beside the profile.
import { HomeApi } from '../../src/api/HomeApi'
import { serveUser } from '../answers'

serveUser(HomeApi.getShopkeeperBalanceInfo, (_, { role }) => ({ job_activity_num: role === 'shopkeeper' ? 3 : 0 }))
