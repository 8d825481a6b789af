/*
 * Draws a second-hand post as a goods card in a grid and as the modular card otherwise. The kind
 * is named here because this line's entry in `lines` sets none.
 */
import { openSecondhand } from '@/components/cards/openSecondhand'
import { SecondhandGoodsCard } from '@/components/cards/SecondhandGoodsCard'
import type { SecondhandPost } from '@/components/cards/SecondhandPostCard'
import ModularCard from '@/components/feed/ModularCard'
import { ModularTabKind } from '@/components/feed/modularLines'
import type { RowProps } from '../lines'

const SecondhandRow = ({ record, isGrid }: RowProps<SecondhandPost>) =>
  isGrid ? (
    <SecondhandGoodsCard content={record} jumpInfo={openSecondhand} />
  ) : (
    <ModularCard kind={ModularTabKind.secondHand} record={record} />
  )
export default SecondhandRow
