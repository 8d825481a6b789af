import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card, Cut, Line, Tag } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import type { useRows } from '@/hooks/useLoad'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { NewBuiltHouseTypeCard } from './NewBuiltHouseTypeCard'
import { saleState, type NewHouseTypeRecord } from './records'
import { SnapCarousel } from './SnapCarousel'

interface Props {
  houseTypes: ReturnType<typeof useRows<Answer<NewHouseTypeRecord[]>>>
}

/** The houseTypes of a development's flats, one of them large. */
export function NewBuiltHouseTypeTab({ houseTypes }: Props) {
  const [index, setIndex] = useState(0)
  const current = houseTypes.data[index]
  return (
    <Page {...houseTypes} skeleton={<Skeleton />} style={styles.page}>
      {current ? (
        <>
          <Photo uri={current.house_pic} resizeMode="contain" style={styles.picture} />
          <Line style={styles.words}>
            <Tag style={card.orangeTag}>{saleState(current.house_status)}</Tag>
            <Cut style={look.heading}>{current.house_type}</Cut>
            <Text style={look.secondary}>{current.house_area}㎡</Text>
            <Cut>{current.orientation}</Cut>
          </Line>
          <SnapCarousel index={index} onChange={setIndex}>
            {houseTypes.data.map((houseType, at) => (
              <NewBuiltHouseTypeCard key={at} content={houseType} index={at + 1} isActive={at === index} />
            ))}
          </SnapCarousel>
        </>
      ) : (
        <EmptyView style={styles.none} />
      )}
    </Page>
  )
}

const Skeleton = () => (
  <>
    <ImgContent width={690} height={460} radius={12} left={30} />
    <View style={styles.words}>
      <Paragraph widths={[60]} />
    </View>
  </>
)

const styles = StyleSheet.create({
  page: { gap: SW(30), paddingVertical: SW(30) },
  picture: { height: SW(460), backgroundColor: color.white },
  none: { marginTop: SH(130) },
  words: { columnGap: SW(24), marginHorizontal: SW(30) },
})
