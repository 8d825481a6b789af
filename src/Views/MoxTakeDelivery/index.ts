export { useErrandIdentity } from './components/useErrandIdentity'
export { useGrab } from './components/useGrab'
