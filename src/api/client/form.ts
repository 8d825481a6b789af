/** A field's greatest length can cut an emoji in two, and the half that is left can't be encoded. */
const withoutHalves = (text: string) => text.replace(/([\ud800-\udbff][\udc00-\udfff])|[\ud800-\udfff]/g, '$1')

const encode = (value: unknown) => encodeURIComponent(withoutHalves(String(value ?? '')))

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
