import { StyleSheet } from 'react-native'

type Styles = Record<string, object>

const { create } = StyleSheet as { create(styles: Styles): Styles }

/**
 * The toolkit writes CSS for each style as its module runs, while a screen draws few of them at first. With this it does
 * so when a style is first used.
 */
function createLate(styles: Styles) {
  for (const [name, style] of Object.entries(styles))
    Object.defineProperty(styles, name, {
      configurable: true,
      enumerable: true,
      get() {
        Object.defineProperty(styles, name, { value: style })
        return create({ [name]: style })[name] // the toolkit reads the name, too
      },
    })
  return styles
}

Object.assign(StyleSheet, { create: createLate })
