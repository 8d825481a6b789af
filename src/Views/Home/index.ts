export { HomePublishMenu } from './components/HomePublishMenu'
export { PublishMenu, type PublishEntry } from './components/PublishMenu'
export { RedPacketCurtain, type RedPacketHandle } from './components/RedPacketCurtain'
