import { timeLeft } from './timeLeft'

test.each([
  [90000, '1天01小时00分钟'],
  [86400, '1天00小时00分钟'],
  [3600, '01小时00分钟'],
  [3599, '59分钟'],
  [600, '10分钟'],
  [599, '09分钟'],
  [0, '00分钟'],
])('%i seconds are %s', (seconds, text) => expect(timeLeft(seconds)).toBe(text))
