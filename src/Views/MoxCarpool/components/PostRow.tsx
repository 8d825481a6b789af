/*
 * Gives the post cards of a list their outer margins. The placeholder sits in the same row, so
 * that it keeps the spacing of the cards it stands for.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImgContent } from '@/components/basics/Placeholders'
import { SW } from '@/utils/ScreenUtils'

/** Keeps a post's card apart from its list's other rows. */
export const PostRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

export const PostPlaceholder = () => (
  <PostRow>
    <ImgContent width={690} height={320} radius={16} />
  </PostRow>
)

const styles = StyleSheet.create({ row: { marginTop: SW(20), marginHorizontal: SW(30) } })
