import { certificationRows, HELD, type Roles } from './rows'

test.each<[Roles, first: string, held: string[]]>([
  [{}, 'RealNameAuth', []],
  [{ agent_identity: '1', is_car: null }, 'RealNameAuth', []],
  [{ agent_identity: 3, is_car: '1', is_auth: 2 }, 'busOwners', ['busOwners', 'RealEstateAgency']],
  [{ is_auth: 1, is_shop: 0 }, 'CertifiedStore', ['RealNameAuth']],
])('%j begins with %s and holds %j', (profile, first, held) => {
  const rows = certificationRows(profile)
  expect(rows[0].title).toBe(first)
  expect(rows.filter(({ is_auth }) => is_auth === HELD).map(({ title }) => title)).toEqual(held)
})
