export { useErrandIdentity } from './useErrandIdentity'
export { useGrab } from './useGrab'
