import { confirm } from './confirm'

/** The answer to a post was lost, and it may be up: whether its user looks there before making another. */
export const askPosted = () => confirm('信息可能已发布。为免重复发布，先查看我的发布吗？', { sureText: '查看' })
