import { locationServices } from '@/platform/location'
import { system } from '@/platform/system'
import { keepAsker } from '@/router/screens'
import { confirm } from '../dialogs/confirm'

/** Whether Android's switch for all locating is on, asking the user if need be. An iPhone asks by itself. */
export const askLocationServices = async () =>
  system === 'ios' ||
  (await keepAsker(locationServices.areOn())) ||
  ((await confirm('开启位置服务，获取精准定位', { name: '开启位置服务', sureText: '去开启', cancleText: '取消' })) &&
    keepAsker(locationServices.switchOn()))
