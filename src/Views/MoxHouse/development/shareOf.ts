import { negotiable } from '../../../components/cards/houseTexts'
import { joined } from '../../../components/cards/listing'
import type { ShareRecord } from '../../../components/share/prepareShare'
import { PosterKind } from '../../../components/share/SharePoster/kinds'
import { HouseRouteKind, ShareTitleKind, ShareTokenModule } from '../../../utils/numberings'
import { SharePaths } from '../../../utils/SharePaths'
import type { NewHouseInfoRecord } from './records'

const DESCRIPTION = 33

export function shareOf(development: NewHouseInfoRecord): ShareRecord {
  const { id, title, covers } = development
  const price = negotiable(development.average_price)
  return {
    title,
    des: joined('·', price, development.region_name).slice(0, DESCRIPTION),
    imgPath: covers,
    linkUrl: SharePaths.getPath(9, { id }),
    share_module: ShareTitleKind.house,
    share_link_id: development.share_link_id,
    tokenParameter: { jump_id: id, module_type: ShareTokenModule.newDevelopment },
    posterData: {
      type: PosterKind.house,
      typeSecond: 2,
      house_type: HouseRouteKind.newDevelopment,
      logo: development.logo,
      name: development.intermediary_name,
      covers,
      price,
      residential_quarters: development.detail,
      house_type_name: title,
    },
  }
}
