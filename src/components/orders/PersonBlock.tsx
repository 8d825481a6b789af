// Who has ordered, and who brings the order or serves it.
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { callPhone } from '@/utils/contact'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { Cut, Line } from '../cards/listing'
import { Icon, Photo } from '../media/Picture'
import { OrderBlock } from './OrderBlock'

interface Person {
  title: string
  picture?: string
  name?: string
  hint?: string
  /** At the right. */
  children?: ReactNode
}

export const PersonBlock = ({ title, picture, name, hint, children }: Person) => (
  <OrderBlock title={title}>
    <Line style={styles.person}>
      <Photo uri={picture} name={name} style={styles.avatar} />
      <View style={styles.name}>
        <Cut style={look.cardTitle}>{name}</Cut>
        {!!hint && <Cut style={look.hint}>{hint}</Cut>}
      </View>
      {children}
    </Line>
  </OrderBlock>
)

/** Calls the person beside whom it stands. */
export const PhoneButton = ({ phone }: { phone?: string }) => (
  <SmallButton onPress={() => callPhone(phone, '电话号码为空')}>
    <Icon picture="/LocalECommerce/myShop/phone.png" width={36} />
    <Text style={look.body}>{phone}</Text>
  </SmallButton>
)

interface Buyer {
  content: { user_pic?: string; user_name?: string; user_id?: Id }
  children?: ReactNode
}

export const BuyerBlock = ({ content, children }: Buyer) => (
  <PersonBlock
    title="用户信息"
    picture={content.user_pic}
    name={content.user_name}
    hint={content.user_id ? `ID：${content.user_id}` : ''}
  >
    {children}
  </PersonBlock>
)

const styles = StyleSheet.create({
  person: { columnGap: SW(20), marginTop: SW(8) },
  avatar: { width: SW(88), height: SW(88), borderRadius: SW(44) },
  name: { flex: 1, gap: SW(6) },
})
