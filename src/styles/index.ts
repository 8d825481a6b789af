export { color } from './color'
export { CommonStyles } from './CommonStyles'
export { layout } from './layout'
export { size } from './size'
