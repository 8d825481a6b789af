import { NewsItemCard, type NewsItem } from '../../../../components/cards/NewsItemCard'
import { NavigationService } from '../../../../router/NavigationService'
import type { Id } from '../../../../utils/values'
import type { RowProps } from '../lines'

const open = (id: Id, { news_type }: NewsItem) =>
  NavigationService.navigate('InformationDetail', { id, type: news_type })

const NewsRow = ({ record }: RowProps<NewsItem>) => <NewsItemCard content={record} handleJumpInfo={open} />
export default NewsRow
