// What the user centre asks beside the profile.
import { HomeApi } from '../../src/api/HomeApi'
import { LocalInformationApi } from '../../src/api/LocalInformationApi'
import { serve, serveUser } from '../answers'
import { isOpen } from '../records/platforms'

// Only a regional platform has an editor who reads tip-offs.
serve(LocalInformationApi.getIsStartBrokeNews, (_, __, from) => ({ is_start_broke_news: isOpen(from) ? 2 : 1 }))

serveUser(HomeApi.getShopkeeperBalanceInfo, (_, { role }) => ({ job_activity_num: role === 'shopkeeper' ? 3 : 0 }))

// The courier's shopkeeper account has been disabled.
serveUser(HomeApi.getShopkeeperExamineInfo, (_, { role }) => ({ status: role === 'courier' ? 2 : 1 }))
