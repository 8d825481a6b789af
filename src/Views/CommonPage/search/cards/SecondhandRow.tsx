import { SecondhandGoodsCard } from '../../../../components/cards/SecondhandGoodsCard'
import type { SecondhandPost } from '../../../../components/cards/SecondhandPostCard'
import ModularCard from '../../../../components/feed/ModularCard'
import { ModularTabKind } from '../../../../components/feed/modularLines'
import { NavigationService } from '../../../../router/NavigationService'
import type { RowProps } from '../lines'

const open = ({ goods_id }: SecondhandPost) => NavigationService.navigate('SmGoodsDetail', { id: goods_id })

const SecondhandRow = ({ record, isGrid }: RowProps<SecondhandPost>) =>
  isGrid ? (
    <SecondhandGoodsCard content={record} jumpInfo={open} />
  ) : (
    <ModularCard kind={ModularTabKind.secondHand} record={record} />
  )
export default SecondhandRow
