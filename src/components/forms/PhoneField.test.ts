import { phoneIn } from './PhoneField'

test.each([
  ['+86 138-0000-1234', '13800001234'],
  ['8613800001234', '13800001234'],
  ['138 0000 1234', '13800001234'],
  ['(0551) 6543-2109', '055165432109'],
  ['138****1234', '138****1234'],
])('%s is the number %s', (filledIn, phone) => expect(phoneIn(filledIn)).toBe(phone))
