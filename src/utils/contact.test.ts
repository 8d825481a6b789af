import { maskedPlate } from './contact'

test.each([
  ['京A12345', '京A1****'],
  ['粤B1234A', '粤B****A'],
  ['粤B123', '粤B123'],
  [null, ''],
])('of the plate %s others read %s', (plate, masked) => expect(maskedPlate(plate)).toBe(masked))
