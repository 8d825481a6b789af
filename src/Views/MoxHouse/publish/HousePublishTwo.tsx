import { NavigationService } from '@/router/NavigationService'
import { PublishKinds } from '@/components/lists/PublishKinds'

const openForm = (type: number) => NavigationService.navigate('HouseBusinessPublish', { type })

const KINDS = [
  { title: '商铺', line: '卖场、底商、摊位、柜台等', open: () => openForm(1) },
  { title: '写字楼', line: '写字楼、商务办公、商住公寓等', open: () => openForm(2) },
  { title: '厂房', line: '工厂厂房、车位、土地、仓库等', open: () => openForm(3) },
]

export default function HousePublishTwo() {
  return <PublishKinds title="商业地产" line="不同的地产类型，对应不同的发布内容" kinds={KINDS} />
}
