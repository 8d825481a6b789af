/*
 * Sorts home services into fixed groups by testing each service against a group's `holds`, so a
 * service itself names no group. The rules look at its classes, through `ofClass`, or at price,
 * sales, `days_ahead` or its shop's score. Groups may overlap: one of class 擦玻璃 with a price of 80
 * fits both 151 and 161.
 */
import { priceOf } from './goods'
import { sellerOf, type HomeService } from './services'

/** Home services that the platform offers together, by whatever they have in common. */
interface ServiceCollection {
  id: number
  name: string
  /** Its button's. */
  drawing: string
  holds(service: HomeService): boolean
}

/**
 * One class in common is enough, but the names must be equal to the letter.
 */
const ofClass =
  (...classes: string[]) =>
  (service: HomeService) =>
    service.classes.some((name) => classes.includes(name))

/**
 * Limits count as within: a price of 100 fits 161, 300 sold fits 162.
 */
export const serviceCollections: ServiceCollection[] = [
  { id: 151, name: '日常保洁', drawing: 'broom', holds: ofClass('日常保洁', '钟点工', '擦玻璃') },
  { id: 152, name: '家电维修', drawing: 'washing-machine', holds: ofClass('家电维修') },
  { id: 153, name: '管道水电', drawing: 'tap', holds: ofClass('管道疏通', '水电安装') },
  { id: 154, name: '搬家拉货', drawing: 'delivery-truck', holds: ofClass('搬家拉货') },
  { id: 155, name: '开锁换锁', drawing: 'key', holds: ofClass('开锁换锁') },
  { id: 156, name: '月嫂育儿', drawing: 'baby-bottle', holds: ofClass('月嫂', '育儿') },
  { id: 157, name: '老人陪伴', drawing: 'old-woman', holds: ofClass('老人陪伴', '保姆') },
  { id: 158, name: '上门做饭', drawing: 'cook', holds: ofClass('厨师上门') },
  { id: 159, name: '空调清洗', drawing: 'air-conditioner', holds: ofClass('家电清洗') },
  { id: 160, name: '沙发地毯', drawing: 'couch-and-lamp', holds: ofClass('沙发地毯清洗') },
  { id: 161, name: '百元以内', drawing: 'yen-banknote', holds: (service) => priceOf(service) <= 100 },
  { id: 162, name: '邻居常点', drawing: 'sparkles', holds: ({ sold }) => sold >= 300 },
  { id: 163, name: '预约就来', drawing: 'motor-scooter', holds: ({ days_ahead }) => !days_ahead },
  { id: 164, name: '口碑师傅', drawing: 'toolbox', holds: (service) => sellerOf(service).score >= 4.9 },
]
