import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { useLoad } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { EntryRow } from '../lists/EntryRow'
import { Icon } from '../media/Picture'
import { FailedView } from './EmptyView'
import { CountBadge } from './CountBadge'
import { Text } from './Text'

interface Props {
  title: string
  /** At the heading's right end. */
  more: string
  open(): void
  children: ReactNode
}

/** A part of a user centre, under a heading that leads to all of it. */
export const CentreCard = ({ title, more, open, children }: Props) => (
  <View style={styles.card}>
    <Pressable role="link" style={styles.heading} onPress={open}>
      <Text style={[look.cardTitle, styles.title]}>{title}</Text>
      <Text style={look.hint}>{more}</Text>
      <Icon picture="/moxBenefits/more.png" width={15} height={25} />
    </Pressable>
    {children}
  </View>
)

interface Shortcut {
  name: string
  picture: string
  /** How many wait behind it. */
  count?: Id
  open(): void
}

const Shortcuts = ({ list }: { list: Shortcut[] }) => (
  <View style={styles.shortcuts}>
    {list.map(({ name, picture, count, open }) => (
      <Pressable key={name} role="link" style={styles.shortcut} onPress={open}>
        <Icon picture={picture} width={52} height={46} />
        <Text style={look.secondary}>{name}</Text>
        <CountBadge count={count} style={styles.count} />
      </Pressable>
    ))}
  </View>
)

interface OrdersProps {
  states: Shortcut[]
  more?: string
  openAll(): void
}

/** The user's orders of a line, by state. */
export const MyOrdersCard = ({ states, more = '全部订单', openAll }: OrdersProps) => (
  <CentreCard title="我的订单" more={more} open={openAll}>
    <Shortcuts list={states} />
  </CentreCard>
)

/** A few pages side by side, in place of a `CentreMenu`. */
export const ShortcutsCard = ({ list }: { list: Shortcut[] }) => (
  <View style={[styles.card, styles.headless]}>
    <Shortcuts list={list} />
  </View>
)

/** The pages to which a user centre leads. */
export const CentreMenu = ({ list }: Pick<ComponentProps<typeof EntryRow>, 'list'>) => (
  <View style={styles.card}>
    <EntryRow list={list} />
  </View>
)

interface BodyProps {
  /** The user's record. All but the top of a user centre works without it. */
  me: Pick<ReturnType<typeof useLoad>, 'page'>
  children: ReactNode
}

/** The cards of a user centre. */
export const CentreBody = ({ me: { page }, children }: BodyProps) => (
  <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
    {page.state === 'failed' && <FailedView isSmall {...page} style={[styles.card, styles.failed]} />}
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  body: { gap: SW(20), padding: SW(30) },
  card: { borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  failed: { paddingVertical: SW(30) },
  headless: { paddingTop: SW(10) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SW(8), height: SW(88), paddingHorizontal: SW(30) },
  title: { flex: 1 },
  shortcuts: { flexDirection: 'row' },
  shortcut: { flex: 1, alignItems: 'center', gap: SW(14), paddingTop: SW(20), paddingBottom: SW(30) },
  // A long one grows inwards, or the card would cut the last off.
  count: { position: 'absolute', top: SW(4), right: '18%' },
})
