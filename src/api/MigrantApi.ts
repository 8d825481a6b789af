import { post } from './client/operation'

export const MigrantApi = {
  getMigrantIndex: post('system/migrantIndex'),
  getMigrantTitle: post('system/getCustomTitle'),
}
