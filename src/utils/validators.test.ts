/*
 * Holds each pattern against texts that must pass and texts that must fail, then tests what the
 * patterns are built on: `check`, which turns any value into text, and `createCurry`, which fixes
 * the pattern before the text is known. The account checks come last, as they return a message
 * instead of a boolean.
 */
import * as validators from './validators'

const { check, createCurry, validatePassword, validatePasswordRole, validateUserName } = validators

const tests = { ...validators }
/**
 * Each key has to be the name of an exported validator, for the test looks the function up by it.
 * Numbers are checked as their text, undefined and null as an empty one. Without the m flag `$`
 * matches only at the very end, so '8\n' is no price.
 */
const cases = {
  checkPhone: {
    passes: ['13800006621', '19900006621', 13800006621],
    fails: ['12800006621', '1380000662', '138000066210', ' 13800006621', '13800006621 ', '+8613800006621', undefined],
  },
  checkCard: {
    passes: ['110101900307123', '110101199003071234', '11010119900307123X', '11010119900307123x'],
    fails: ['1101011990030712', '11010119900307123', '1101011990030712X4', undefined, null],
  },
  checkPrice: {
    passes: ['0', '0.5', '0.50', '0.00', '8', '12.3', '12.34', 12.5],
    fails: ['012', '00', '.5', '1.', '1.234', '-1', '1,5', '8 ', '8\n', '', undefined],
  },
  validateURL: {
    passes: ['http://a.com', 'https://me:pw@shop.example.cn:8080/a-b/?id=1&x=%20', 'ftp://10.0.0.255/f.txt'],
    fails: [
      'a.com',
      'mailto://a.com',
      'http://a',
      'http://0.0.0.1',
      'http://1.2.3.256',
      'http://a.com/a b',
      'http://a.com:',
    ],
  },
  isEmailString: {
    passes: ['a@b.cn', 'Li.Wei_3-x@mail.example.COM'],
    fails: ['.a@b.cn', 'a@b', 'a@b.c0m', `${'a'.repeat(25)}@b.cn`, 'a b@c.cn'],
  },
  validateLowerCase: { passes: ['abc'], fails: ['aBc', 'a1', '', undefined] },
  validateUpperCase: { passes: ['ABC'], fails: ['ABc', ''] },
  validatAlphabets: { passes: ['aBc'], fails: ['a1', ''] },
  validateChars2to20: { passes: [' a_1 ', 'a'.repeat(20)], fails: ['a', 'a'.repeat(21), '禾禾', 'a b'] },
  validateWords2to20: { passes: ['小禾', ' 小禾_1 '], fails: ['禾', '小禾！'] },
}

test.each(Object.entries(cases))('%s', (name, { passes, fails }) => {
  const validate = tests[name as keyof typeof cases]
  // Filtering down to the wrongly judged texts makes a failure show which ones they are.
  expect(passes.filter((text) => !validate(text))).toEqual([])
  expect(fails.filter((text) => validate(text))).toEqual([])
})

// With the g flag, `test` would start the second call at index 2, behind the digit, and find
// nothing. `search` starts at 0 each time.
test('a pattern with a memory gives the same answer each time', () => {
  const pattern = /\d/g
  expect([check('a1', pattern), check('a1', pattern)]).toEqual([true, true])
})

test('arguments of a later call stand before those of an earlier one', () => {
  const join = createCurry((a: string, b: string, c: string) => a + b + c)
  // One argument of three is too few, so 'c' is kept; 'a' and 'b' then go before it. In the same
  // way a validator holds its pattern, the second argument of `check`, until the text comes.
  const half = join('c') as typeof join
  expect(half('a', 'b')).toBe('abc')
})

test('accounts get a message with what is wrong', () => {
  expect(validateUserName('  ')).toEqual({ success: false, message: '用户名不能为空！' })
  expect(validateUserName(' 小禾 ')).toEqual({ success: true, message: '' })
  // A blank is a password but no user name: one pattern takes any character, the other needs one
  // that isn't white space.
  expect([validatePassword('').message, validatePassword(' ').message]).toEqual(['密码不能为空！', ''])
  const lengths = [5, 6, 16, 17].map((length) => validatePasswordRole('a'.repeat(length)).success)
  expect(lengths).toEqual([false, true, true, false])
})
