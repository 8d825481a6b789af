/*
 * Draws a found news item, whose tap opens it by its id and its `news_type`.
 */
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { openNews } from '@/components/cards/openNews'
import type { RowProps } from '../lines'

const NewsRow = ({ record }: RowProps<NewsItem>) => (
  <NewsItemCard content={record} handleJumpInfo={(id, { news_type }) => openNews(id, news_type)} />
)
export default NewsRow
