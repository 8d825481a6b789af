/**
 * Keeps values in two stores of one IndexedDB database, which is opened at the first use and then
 * shared by reads and writes through a single promise.
 */
type Store = 'values' | 'keys'

let database: Promise<IDBDatabase> | undefined

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('ovani')
    // Without a version number this runs only when the database is first created, so a store added
    // here later would be missing in browsers that already have one.
    request.onupgradeneeded = () => {
      request.result.createObjectStore('values' satisfies Store)
      request.result.createObjectStore('keys' satisfies Store)
    }
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

/** Changes a store of the browser's database; done when the browser has written it. */
export async function inDatabase(name: Store, step: (store: IDBObjectStore) => IDBRequest) {
  const transaction = (await (database ??= openDatabase())).transaction(name, 'readwrite')
  // The step must make its request at once, since a transaction with nothing pending commits by
  // itself.
  step(transaction.objectStore(name))
  return new Promise<void>((resolve, reject) => {
    // A request may succeed before its transaction is committed, so only this event counts as
    // written.
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
  })
}

/** What stands under these keys of a store, in one read. */
export async function fromDatabase<T>(name: Store, keys: string[]) {
  const store = (await (database ??= openDatabase())).transaction(name).objectStore(name)
  const read = (key: string) =>
    new Promise<T | undefined>((resolve, reject) => {
      const request = store.get(key)
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => reject(request.error)
    })
  // The results keep the order of the keys, with undefined for a key that isn't there.
  return Promise.all(keys.map(read))
}
