import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LoadState } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { sizeWithin, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { PageHeader } from '../bars/PageHeader'
import { MessageBell } from '../buttons/MessageBell'
import { Icon, PageGround, Photo } from '../media/Picture'
import { FailedView } from './EmptyView'
import { Text } from './Text'

// The top of a user centre.

/** The screen of a line's user centre, with its coloured ground. */
export const UserCentre = ({ children }: { children: ReactNode }) => (
  <View style={CommonStyles.greyContainer}>
    <PageGround picture="/LocalECommerce/user/userBack.png" height={640} />
    <PageHeader navTitle={t('user')} showLeftBtn type={1}>
      <MessageBell imgType={2} />
    </PageHeader>
    {children}
  </View>
)

/** By a profile's `is_auth`: whether the name is proved. */
export const AUTH_BADGES = new Map([
  [1, { picture: '/MoxTakeDelivery/Mine/hasCert.png', 'aria-label': '已实名' }],
  [2, { picture: '/MoxTakeDelivery/Mine/notCert.png', 'aria-label': '未实名' }],
])

export interface ProfileProps {
  picture?: string
  name?: string
  /** Right after the name. */
  tag?: ReactNode
  /** A picture after that, and what it says. `useRealNameBadge` gives that of the user. */
  badge?: { picture: string; 'aria-label': string; width?: number } | false
  /** At the right end. */
  end?: ReactNode
  /** Below the name, once its value is known. */
  line?: [label: string, value?: Id]
  /** Below that. */
  children?: ReactNode
  /** Of the words, where the ground is no coloured one. */
  ink?: string
}

export const Profile = ({ picture, name, tag, badge, end, line, children, ink = color.white }: ProfileProps) => (
  <View style={styles.profile}>
    <Photo uri={picture} name={name} style={styles.avatar} />
    <View style={styles.texts}>
      <View style={styles.nameRow}>
        <Text numberOfLines={2} style={[look.title, styles.name, { color: ink }]}>
          {name}
        </Text>
        {tag}
        {badge && <Icon width={112} {...badge} height={32} />}
      </View>
      {!!line?.[1] && <Text style={[look.secondary, { color: ink }]}>{line}</Text>}
      {children}
    </View>
    {end}
  </View>
)

export interface Me {
  user_pic: string
  user_name: string
  phone: string
}

interface HeadProps {
  ground: string
  me: { state: LoadState; data: { user_pic?: string; user_name?: string }; reload(): void }
  /** The words below the name, once the record is here. */
  children?: ReactNode
}

/** Who is signed in, on a coloured ground, at the top of a menu that doesn't wait for it. */
export const ProfileHead = ({ ground, me, children }: HeadProps) => (
  <View style={styles.top}>
    <View style={styles.head}>
      <PageGround picture={ground} height={330} resizeMode="cover" />
      <Photo uri={me.data.user_pic} name={me.data.user_name} style={styles.headPicture} />
      <Text numberOfLines={1} style={[look.heading, styles.white, styles.headName]}>
        {me.data.user_name}
      </Text>
      {me.state === 'ready' && <Text style={[look.secondary, styles.headLine]}>{children}</Text>}
    </View>
    {me.state === 'failed' && <FailedView isSmall retry={me.reload} />}
  </View>
)

/** Of all counters, on a card. */
const WIDTH = 670
/** Between the figures of two. */
const GAP = 20

export type Counter = [title: string, value: Id | undefined, open?: () => void]

/** On a coloured ground, or in an `ink` of their own. */
export function Counters({ counters, ink = color.white }: { counters: Counter[]; ink?: string }) {
  const longest = Math.max(...counters.map(([, value]) => `${value ?? ''}`.length))
  const fontSize = sizeWithin(WIDTH / counters.length - GAP, longest, 36)
  return (
    <View style={styles.counters}>
      {counters.map(([title, value, open]) => (
        <Pressable key={title} role={open && 'link'} disabled={!open} style={styles.counter} onPress={open}>
          <Text numberOfLines={1} style={[look.title, { color: ink, fontSize }]}>
            {value ?? '–'}
          </Text>
          <Text style={[look.secondary, { color: ink }]}>{title}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  profile: { flexDirection: 'row', alignItems: 'center', gap: SW(24), paddingHorizontal: SW(30) },
  avatar: { width: SW(112), height: SW(112), borderRadius: SW(56) },
  texts: { flex: 1, minWidth: 0, gap: SW(8) },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: SW(14) },
  name: { flexShrink: 1 },
  white: { color: color.white },
  top: { gap: SW(32), marginBottom: SW(32) },
  head: { alignItems: 'center', height: SW(330), paddingHorizontal: SW(60), paddingTop: SW(62) },
  headPicture: {
    width: SW(104),
    height: SW(104),
    borderRadius: SW(52),
    boxShadow: `0 0 0 ${SW(4)}px rgba(255,255,255,0.53)`,
  },
  headName: { marginTop: SW(25), marginBottom: SW(12) },
  headLine: { color: color.placeholderColor },
  counters: { flexDirection: 'row', paddingHorizontal: SW(10) },
  counter: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: SW(4), paddingVertical: SW(26) },
})
