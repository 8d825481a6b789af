import { Storage } from './Storage'

/** The module as after a new start of the app: nothing is in its memory. */
async function restarted(): Promise<typeof Storage> {
  jest.resetModules()
  return (await import('./Storage')).Storage
}

const mockStored = new Map<string, string>()
jest.mock('@react-native-async-storage/async-storage', () => ({
  multiGet: async (keys: string[]) => keys.map((key) => [key, mockStored.get(key) ?? null]),
  setItem: async (key: string, text: string) => void mockStored.set(key, text),
  removeItem: async (key: string) => void mockStored.delete(key),
}))
const mockProtected = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockProtected.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockProtected.set(key, text),
}))
jest.mock('expo-crypto', () => ({ getRandomBytes: (length: number) => new Uint8Array(length).fill(7) }))

test('what is saved last stays, also after a restart, and is nobody’s shared record', async () => {
  const record = { name: 'first' }
  await Promise.all([Storage.save('key', { name: 'old' }), Storage.save('key', record)])
  record.name = 'changed later'
  expect(await Storage.load('key')).toEqual({ name: 'first' })
  expect(await (await restarted()).load('key')).toEqual({ name: 'first' })
})

test.each([null, undefined, false, 0, ''])('%p is not saved', async (nothing) => {
  await Storage.save('governmentId', 5)
  expect(Storage.save('governmentId', nothing)).toBeUndefined()
  expect(await Storage.load('governmentId')).toBe(5)
})

test('what is missing, removed or past its time is not found', async () => {
  const missing = { name: 'NotFoundError' }
  await Storage.saveId('me', 1, 'with an id')
  await expect(Storage.load('me')).rejects.toMatchObject(missing)
  await Storage.save('me', 'alone')

  const fresh = await restarted()
  const reading = fresh.load('me') // still on its way when the entry goes
  await Promise.allSettled([reading, fresh.remove('me')])
  await expect(fresh.load('me')).rejects.toMatchObject(missing)
  expect(await fresh.loadId('me', 1)).toBe('with an id')

  await Storage.save('short', 'lived', -1)
  await expect(Storage.load('short')).rejects.toMatchObject(missing)
})

test('entries with an id: listed by key, at most a thousand, the oldest goes first', async () => {
  await Storage.save('alone', 'stays')
  for (let id = 0; id <= 1000; id++) void Storage.saveId('me', id, { id })
  await Storage.saveId('you', 'a', 'b')
  const ids = await Storage.getIdsForKey('me')
  expect([ids.length, ids[0], ids.at(-1)]).toEqual([999, '2', '1000'])
  await expect(Storage.loadId('me', 1)).rejects.toThrow()
  expect(await Storage.getAllDataForKey('you')).toEqual(['b'])

  await Storage.remove('me', 1000)
  expect((await Storage.getIdsForKey('me')).at(-1)).toBe('999')
  await Storage.clearMapForKey('me')
  expect(await Storage.getIdsForKey('me')).toEqual([])
  await expect(Storage.loadId('me', 5)).rejects.toThrow()
  expect([await Storage.load('alone'), await Storage.loadId('you', 'a')]).toEqual(['stays', 'b'])
})

test('the login lies encrypted; one from before that is read and then encrypted too', async () => {
  mockStored.set('AppUserInfo', '{"user_token":"secret"}')
  const fresh = await restarted()
  expect(await fresh.load('AppUserInfo')).toEqual({ user_token: 'secret' })
  await fresh.remove('key') // follows what that read has begun
  expect(mockStored.get('AppUserInfo')).toMatch(/^sealed:[0-9a-f]+$/)
  expect(await (await restarted()).load('AppUserInfo')).toEqual({ user_token: 'secret' })
})
