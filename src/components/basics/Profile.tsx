import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { Pressable } from '../../platform/Pressable'
import { color, look } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import type { Id } from '../../utils/values'
import { PageHeader } from '../bars/PageHeader'
import { MessageBell } from '../buttons/MessageBell'
import { Icon, Photo } from '../media/Picture'
import { Text } from './Text'

// The top of a user centre.

/** The screen of a line's user centre, with its coloured ground. */
export const UserCentre = ({ children }: { children: ReactNode }) => (
  <View style={styles.centre}>
    <Icon
      picture="/LocalECommerce/user/userBack.png"
      width={750}
      height={598}
      resizeMode="stretch"
      style={styles.ground}
    />
    <PageHeader navTitle={t('user')} showLeftBtn type={1}>
      <MessageBell imgType={2} />
    </PageHeader>
    {children}
  </View>
)

export interface ProfileProps {
  picture?: string
  name?: string
  /** Beside the name, and what it says. */
  badge?: { picture: string; 'aria-label': string } | false
  /** At the right end. */
  end?: ReactNode
  /** Below the name. */
  children?: ReactNode
}

export const Profile = ({ picture, name, badge, end, children }: ProfileProps) => (
  <View style={styles.profile}>
    <Photo uri={picture} style={styles.avatar} />
    <View style={styles.texts}>
      <View style={styles.nameRow}>
        <Text numberOfLines={2} style={[look.title, styles.white, styles.name]}>
          {name}
        </Text>
        {badge && <Icon {...badge} width={112} height={32} />}
      </View>
      {children}
    </View>
    {end}
  </View>
)

export type Counter = [title: string, value: Id | undefined, open: () => void]

export const Counters = ({ counters }: { counters: Counter[] }) => (
  <View style={styles.counters}>
    {counters.map(([title, value, open]) => (
      <Pressable key={title} role="link" style={styles.counter} onPress={open}>
        <Text numberOfLines={1} style={[look.title, styles.white]}>
          {value ?? '–'}
        </Text>
        <Text style={[look.secondary, styles.white]}>{title}</Text>
      </Pressable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  centre: { flex: 1, backgroundColor: color.inputBackground },
  ground: { position: 'absolute', width: '100%' },
  profile: { flexDirection: 'row', alignItems: 'center', gap: SW(24), paddingHorizontal: SW(30) },
  avatar: { width: SW(112), height: SW(112), borderRadius: SW(56) },
  texts: { flex: 1, minWidth: 0, gap: SW(8) },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: SW(14) },
  name: { flexShrink: 1 },
  white: { color: color.white },
  counters: { flexDirection: 'row', paddingHorizontal: SW(10) },
  counter: { flex: 1, alignItems: 'center', gap: SW(4), paddingVertical: SW(26) },
})
