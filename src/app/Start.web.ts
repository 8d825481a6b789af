export { default } from './Root'
