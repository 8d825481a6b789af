type Store = 'values' | 'keys'

let database: Promise<IDBDatabase> | undefined

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('ovani')
    request.onupgradeneeded = () => {
      request.result.createObjectStore('values' satisfies Store)
      request.result.createObjectStore('keys' satisfies Store)
    }
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

/** Runs one step on a store of the browser's database; done when the browser has written it. */
export async function inDatabase<T>(name: Store, step: (store: IDBObjectStore) => IDBRequest): Promise<T> {
  const transaction = (await (database ??= openDatabase())).transaction(name, 'readwrite')
  const request = step(transaction.objectStore(name))
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result)
    transaction.onabort = () => reject(transaction.error)
  })
}
