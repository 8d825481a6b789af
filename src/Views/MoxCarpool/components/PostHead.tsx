/*
 * Stacks a background picture, the page's bar and the post's title. Whatever else than `navTitle`
 * is passed goes to the title's Text, children and `role` included, but a `style` is overridden,
 * as it is set after the spread.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { PageGround } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** The top of a post's page: its bar, and the post's title below. */
export const PostHead = ({ navTitle, ...title }: { navTitle?: string } & ComponentProps<typeof Text>) => (
  <View>
    <PageGround picture="/MoxCarpool/userBack.png" resizeMode="cover" />
    <PageHeader type={1} showLeftBtn navTitle={navTitle} />
    <Text {...title} style={[look.title, styles.title]} />
  </View>
)

/**
 * The minimum height holds the title's place while it is still empty.
 */
const styles = StyleSheet.create({
  title: { minHeight: SW(80), paddingHorizontal: SW(30), paddingBottom: SW(30), color: color.white },
})
