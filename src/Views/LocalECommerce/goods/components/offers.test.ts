/*
 * Checks `offerOf` row by row, each row changing some fields of the same goods.
 */
import { offerOf } from './offers'

/**
 * In stock, with one specification and no activity: unchanged, these goods offer 'buy', as the
 * first row shows.
 */
const onSale = { activity_type: 0, goods_spec: 1, goods_stock: 5, is_end: 2 }

test.each([
  [{}, 'buy'],
  [{ goods_stock: '0', is_end: 1 }, 'soldOut'],
  [{ goods_stock: 0, goods_spec: 2 }, 'buy'],
  [{ is_end: '1' }, 'ended'],
  [{ is_end: undefined }, undefined],
  [{ activity_type: 1, is_bank_activity_goods: 1 }, 'reserve'],
  [{ wares_type: 4 }, 'assistance'],
  [{ wares_type: 4, is_bank_activity_goods: 1 }, 'buy'],
  [{ wares_type: 4, activity_type: 2 }, 'buy'],
  [{ activity_type: 4 }, undefined],
])('goods with %j offer %s', (fields, offer) => expect(offerOf({ ...onSale, ...fields })).toBe(offer))
