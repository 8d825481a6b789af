/*
 * Runs `usePlaces` through the real map request with only `fetch` replaced, so the address it
 * builds and the reading of its answer are covered too.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { MapWebServiceApi } from '@/api/client/MapWebServiceApi'
import { placesOf, usePlaces } from './usePlaces'

const answer = (body: object, status = 200) => ({ ok: status === 200, status, json: async () => body }) as Response
const fetched = jest.spyOn(globalThis, 'fetch')
/**
 * The keywords hold a space, & and #, which would break the query if they weren't encoded.
 */
const search = (page: number, offset: number) =>
  MapWebServiceApi.searchAroundByLocation({ page, offset, lng: 1, lat: 2, keywords: 'a &#' }).then(placesOf)

test('a page without addresses doesn’t end the list, and an address shows once', async () => {
  // The first page has nothing to show, so the hook itself asks for the second. There the last 甲
  // repeats the one two places earlier and is dropped.
  for (const addresses of [
    ['', [], ''],
    ['甲', '乙', '甲'],
  ])
    fetched.mockResolvedValueOnce(
      answer({ infocode: '10000', count: '6', pois: addresses.map((address) => ({ address })) }),
    )
  const { result } = await renderHook(() => usePlaces(search, [], { limit: 3 }))
  await waitFor(() => expect(result.current.groupList).toEqual([{ address: '甲' }, { address: '乙' }]))
  expect(result.current.dataFlag).toBe(false)
  expect(fetched.mock.lastCall?.[0]).toMatch(
    /&location=1%2C2&keywords=a%20%26%23&page=2&offset=3&city=&extensions=all$/,
  )
})

// An `infocode` other than 10000 becomes code 0, not 200 with no places.
test.each([answer({ infocode: '10001' }), answer({}, 502)])('a refusal is no empty list: %j', async (refusal) => {
  fetched.mockResolvedValueOnce(refusal)
  const { result } = await renderHook(() => usePlaces(search, [], { limit: 3 }))
  await waitFor(() => expect(result.current.state).toBe('failed'))
})
