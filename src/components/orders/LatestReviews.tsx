/*
 * Puts the owner's `children` above a list of reviews and ends the section with a button that
 * calls `onMore`.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { SW } from '@/utils/ScreenUtils'
import { Section, SectionButton } from '../basics/Section'
import { ReviewItem, type ReviewRecord } from './ReviewItem'

interface Props {
  /**
   * Shown as given, neither sorted nor shortened here. When empty, the button goes too and only
   * `children` remain.
   */
  reviews: ReviewRecord[]
  /** Above them. */
  children?: ReactNode
  onMore(): void
}

/** The newest of what buyers say, within a detail. */
export const LatestReviews = ({ reviews, children, onMore }: Props) => (
  <Section>
    {children}
    <View style={{ marginHorizontal: SW(30) }}>
      {reviews.map((review, place) => (
        <ReviewItem key={place} groupInfo={review} />
      ))}
    </View>
    {reviews.length > 0 && <SectionButton title="查看更多评价" onPress={onMore} />}
  </Section>
)
