import { post } from './client/operation'

export const BalanceApi = {
  getUserBalanceInfo: post<'page' | 'limit' | 'type'>('user/getUserBalanceInfo'),
}
