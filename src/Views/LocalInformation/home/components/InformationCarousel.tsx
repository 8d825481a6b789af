/*
 * Keeps a bar of names and a row of swiped pages on the same kind of news. A press and a turn both
 * end in `show`, which marks the kind and tells the parent. The parent owns both lists and has to
 * fill them for the kind it is told of.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TopTabList } from '@/components/bars/tabs'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { Carousel } from '@/components/media/Carousel'
import type { Id } from '@/utils/values'
import { CirclePostCard, type CirclePost } from '@/Views/MoxGroup'

/** From this `type_id` on a kind is one of the circle's. */
const POSTS = 4

interface Props {
  typeList: { type_id: number; type_name: string }[]
  informationLists: NewsItem[]
  groupList: CirclePost[]
  handleChange(type_id: number): void
  handleJumpInfo(id: Id): void
}

/** Kinds of news side by side: a press on a name or a finger turns to the next. */
export function InformationCarousel(props: Props) {
  const { typeList, informationLists, groupList, handleChange, handleJumpInfo } = props
  // Holds a `type_id`, not a place in `typeList`. With ids 0, 2 and 4 a turn to place 1 stores 2,
  // and `findIndex` leads from 2 back to place 1. It starts at 0, so a kind with that id is
  // expected.
  const [activeIndex, setActiveIndex] = useState(0)
  const show = (type_id: number) => {
    setActiveIndex(type_id)
    handleChange(type_id)
  }
  return (
    <>
      <TopTabList TopTabList={typeList} activeIndex={activeIndex} handleClick={show} />
      <Carousel
        items={typeList}
        first={typeList.findIndex(({ type_id }) => type_id === activeIndex)}
        onTurn={(index) => show(typeList[index].type_id)}
        style={styles.pages}
        renderPage={({ type_id }) => (
          <ScrollView>
            {type_id < POSTS
              ? informationLists.map((news, i) => (
                  <NewsItemCard key={i} content={news} handleJumpInfo={handleJumpInfo} />
                ))
              : groupList.map((post) => <CirclePostCard key={post.discuss_id} groupInfo={post} />)}
          </ScrollView>
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1 } })
