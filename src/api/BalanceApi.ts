import { post } from './client/operation'

export const BalanceApi = {
  getUserBalanceInfo: post('user/getUserBalanceInfo', 'page', 'limit', 'type'),
}
