// What residents tell the editors of the local news.
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { needed, Refusal, serve, serveUser } from '../answers'
import { isOpen } from '../records/platforms'

const MOST = 9
const partsOf = (list = '') => list.split(',').filter(Boolean)

// Only a regional platform has an editor who reads them.
serve(LocalInformationApi.getIsStartBrokeNews, (_, __, from) => ({ is_start_broke_news: isOpen(from) ? 2 : 1 }))

serveUser(LocalInformationApi.addTipOff, ({ tipOff_name, tipOff_videos, tipOff_pics }) => {
  needed(tipOff_name, '请填写爆料标题')
  if (partsOf(tipOff_videos).length > MOST) throw new Refusal(2000, `最多上传${MOST}个视频`)
  if (partsOf(tipOff_pics).length > MOST) throw new Refusal(2000, `最多上传${MOST}张图片`)
})
