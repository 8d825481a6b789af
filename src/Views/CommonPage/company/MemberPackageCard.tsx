import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { RadioMark } from '@/components/forms/Radio'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'

export interface MemberOffer {
  id: Id
  vip_name: string
  /** How long it lasts. */
  vip_expire: string
  market_price: Id
  /** To pay, in yuan. */
  vip_price: Id
  /** What it brings. */
  list?: string[]
  vip_desc?: string
}

interface Props {
  content: MemberOffer
  /** Of membership, not something that adds to it. */
  isLevel: boolean
  isChosen: boolean
  choose(): void
}

export function MemberPackageCard({ content, isLevel, isChosen, choose }: Props) {
  const { vip_name, vip_expire, market_price, vip_price, list, vip_desc } = content
  const [showsRights, setShowsRights] = useState(false)
  return (
    <>
      <View style={styles.offer}>
        <Pressable
          role="radio"
          aria-label={vip_name}
          aria-checked={isChosen}
          hitSlop={SW(24)}
          style={styles.mark}
          onPress={choose}
        >
          <RadioMark isChosen={isChosen} />
        </Pressable>
        <View style={styles.words}>
          <Text style={look.cardTitle}>{vip_name}</Text>
          <Text style={look.hint}>有效期：{vip_expire}</Text>
        </View>
        <View style={styles.prices}>
          <Text style={[look.time, styles.struck]}>￥{market_price}</Text>
          <Price amount={vip_price} />
          <SmallButton onPress={() => setShowsRights(!showsRights)}>
            <Text style={look.hint}>查看</Text>
            <Icon
              picture="/moxBenefits/enterprise/next.png"
              width={16}
              height={26}
              style={showsRights && styles.turned}
            />
          </SmallButton>
        </View>
      </View>
      {showsRights && (
        <View style={styles.rights}>
          <Text style={look.cardTitle}>{isLevel ? '会员权益' : '增值包含'}</Text>
          {listOf(list).map((right, at) => (
            <Line key={at} style={styles.right}>
              <View style={styles.dot} />
              <Text style={[look.secondary, styles.text]}>{right}</Text>
            </Line>
          ))}
          <Text style={[look.cardTitle, styles.second]}>{isLevel ? '会员权益说明' : '权益说明'}</Text>
          <Text style={[look.secondary, styles.long]}>{vip_desc}</Text>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', gap: SW(20) },
  mark: { justifyContent: 'center' },
  words: { flex: 1, justifyContent: 'center', gap: SW(10) },
  prices: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
  turned: { transform: [{ rotate: '90deg' }] },
  rights: {
    gap: SW(12),
    paddingTop: SW(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  right: { alignItems: 'flex-start', columnGap: SW(14) },
  dot: { width: SW(8), height: SW(8), marginTop: SW(13), borderRadius: SW(4), backgroundColor: color.textGrayColorTwo },
  text: { flex: 1 },
  second: { marginTop: SW(12) },
  long: { lineHeight: ST(36) },
})
