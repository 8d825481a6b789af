import { SharePaths } from './SharePaths'

const { getPath, getActiveH5Path } = SharePaths

test.each([
  [getPath('7', { id: 12 }), 'Views/SecondhandMarket/Page/GoodsDetail/SmGoodsDetail?id=12'],
  [
    getPath(1, { id: 5, type: 1 }),
    'Views/LocalInformation/Page/InformationDetail/InformationDetail?&id=5&type=1&is_interaction=undefined',
  ],
  [getPath(21, { id: 1 }), 'Views/MoxTakeDelivery/Page/Home/TakeDeliveryHome'],
  [getPath(24), ''],
  [
    getPath(23, { log_id: 0, user_pic: 'https://x.cn/a.png?v=1', user_name: '张 三&李#四' }),
    'Views/Home/Comprehensive/ComprehensiveShare/ComprehensiveShare?log_id=0&user_pic=https:%2F%2Fx.cn%2Fa.png%3Fv%3D1&user_name=张 三%26李%23四',
  ],
  [
    getActiveH5Path(5, { goods_id: 3, assistance_id: 8, user_id: 21, needHelp: true }),
    'assistance?goods_id=3&assistance_id=8&user_id=21&needHelp=true',
  ],
  [getActiveH5Path(6), ''],
])('%s', (path, expected) => expect(path).toBe(expected))
