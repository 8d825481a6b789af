export { PublishMenu, type PublishEntry } from './home/components/PublishMenu'
export { RedPacketCurtain, type RedPacketHandle } from './home/components/RedPacketCurtain'
