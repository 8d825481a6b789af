const encode = (value: unknown) => encodeURIComponent(String(value ?? ''))

function pairs(name: string, value: unknown): string[] {
  if (value === undefined) return []
  if (value === null || typeof value !== 'object') return [`${encode(name)}=${encode(value)}`]
  return Object.entries(value).flatMap(([field, inner]) => pairs(`${name}[${field}]`, inner))
}

/** The fields as a form's body: inner records and lists in brackets, null as empty, a left-out field not at all. */
export const formBody = (data: object = {}) =>
  Object.entries(data)
    .flatMap(([name, value]) => pairs(name, value))
    .join('&')
