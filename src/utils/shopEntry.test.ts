/*
 * Runs `isSeller` over entries whose flags come as numbers and as texts, which must count alike.
 */
import { isSeller } from './shopEntry'

/**
 * Only both together make a debt, and it stops a seller only while `examine_status` is neither
 * approved nor refused.
 */
const fee = { is_pay_entry_fee: 1, shop_is_pay_entry_fee: 2 }

test.each([
  ['a buyer', { is_entry: 0, examine_status: 1, staff_status: 2 }, false],
  ['an applicant', { is_entry: 1, examine_status: 1 }, false],
  ['a refused one', { is_entry: 1, examine_status: 3 }, false],
  ['an owner', { is_entry: '1', examine_status: '2' }, true],
  ['an owner who owes the fee', { is_entry: 1, examine_status: 2, ...fee }, true],
  ['staff', { is_entry: '0', staff_status: '1' }, true],
  ['staff of an undecided shop that owes the fee', { is_entry: 0, staff_status: 1, ...fee }, false],
])('%s', (_, entry, sells) => expect(isSeller(entry)).toBe(sells))
