// What the app draws on a phone: a tree of the system's views.

export interface View {
  name: string
  props: Record<string, unknown>
  /** By which the app hears of it. */
  handle: object
  children: View[]
}

export const isField = ({ name }: View) => name.includes('TextInput')
export const isText = (view: View) => view.name.includes('Text') && !isField(view)

/** Every view, each before those within it. */
export function* all(views: View[]): Generator<View> {
  for (const view of views) {
    yield view
    yield* all(view.children)
  }
}

export const textOf = (view: View) =>
  [...all([view])].map(({ name, props }) => (name === 'RCTRawText' ? props.text : '')).join('')

export const nameOf = (view: View) => String(view.props.accessibilityLabel ?? textOf(view))
