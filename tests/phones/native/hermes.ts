/** What Node has and the phones' engine lacks. Whoever uses it finds nothing there, as on a phone. */
const LACKING = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'Atomics',
  'FinalizationRegistry',
  'Intl.DisplayNames',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Iterator',
  'Map.groupBy',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'SharedArrayBuffer',
  'WebAssembly',
]

type Owner = Record<string, unknown> | undefined

for (const path of LACKING) {
  const names = path.split('.')
  const last = names.pop()!
  const owner = names.reduce<Owner>((owner, name) => owner?.[name] as Owner, globalThis)
  delete owner?.[last]
}
