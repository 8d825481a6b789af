import { post } from '@/api/client/operation'

/** Not part of the platform: any of the town's goods, for the gallery to show. */
export const SampleGoodsApi = { goods: post<'ids'>('sample/goods') }
