import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { FilterOptionPanel } from '@/components/bars/FilterOptionPanel'
import { SortHeader } from '@/components/bars/SortHeader'
import { SecondhandPostCard, type SecondhandPost } from '@/components/cards/SecondhandPostCard'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { PagedList } from '@/components/lists/PagedList'
import { EditBar, SelectableRow } from '@/components/lists/selection'
import { useAction, type Deed } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useRowSelection } from '@/hooks/useRowSelection'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import type { Standing } from '../codes'

export interface KeptPost extends SecondhandPost, Standing {
  goods_id: Id
  goods_type: Id
  /** Of its entry among the collections or in the log. */
  log_id?: Id
}

type Fields = Record<string, Id>

/** A heading with choices for a field of the request. */
export interface Menu {
  field: string
  options: { name: string; id: Id }[]
  /** Until one is chosen. */
  name?: string
}

interface Props<Start extends Fields> {
  /** What the list is asked for at first. */
  start: Start
  menus: Menu[]
  /** The menus are tabs: one in force stands out, and an open one stays open when it is pressed again. */
  hasTabs?: boolean
  /** Names a heading that takes all choices back. */
  all?: string
  load(fields: Start & { page: number; limit: number }): Promise<Answer<KeptPost[]>>
  /** What tells the rows apart, and names them to `remove`. */
  id: 'goods_id' | 'log_id'
  /** Gets the ids as the server takes them. */
  remove(ids: string): Promise<Answer>
  /** Deletes all there is, once the user has agreed. */
  clear?(isEmpty: boolean): ReturnType<Deed<Answer>>
  open(post: KeptPost): void
  /** Above a post's card. */
  top?(post: KeptPost, fields: Start): ReactNode
}

/** Second-hand posts that have to do with the user, to be narrowed, opened and deleted. */
export function KeptPosts<Start extends Fields>(props: Props<Start>) {
  const { start, menus, hasTabs, all, load, id, remove, clear, open, top } = props
  const act = useAction()
  const [filter, change] = useFilter(start)
  const { fields } = filter
  const [opened, setOpened] = useState<Menu>()
  const posts = usePagedList((page, limit) => load({ ...filter.fields, page, limit }), [load, filter], { id })
  const selection = useRowSelection(posts)
  const { isEditing, chosen } = selection
  const [isAsking, setAsking] = useState(false)
  if (isAsking && !chosen.length) setAsking(false) // they are gone

  /** Some posts may be gone all the same: deleted elsewhere, or by a call whose answer was lost. */
  function refused(answer?: Answer) {
    tellFailure(answer)
    posts.refresh()
  }
  function toggleEditing() {
    selection.clear()
    selection.setEditing(!isEditing)
  }
  const removeChosen = () => act(() => remove(chosen.map((post) => post[id]).join()), posts.restart, refused)

  const isEmpty = posts.state === 'ready' && !posts.groupList.length
  const chosenIn = ({ field, options }: Menu) => options.find((option) => isSame(option.id, fields[field]))
  const headings = [
    all && { name: all, isSelect: !opened && !menus.some(chosenIn), press: () => change(start) },
    ...menus.map((menu) => ({
      name: chosenIn(menu)?.name ?? menu.name ?? '',
      hasChild: true,
      isOpen: menu === opened,
      isSelect: hasTabs && !!chosenIn(menu),
      press: () => setOpened(menu === opened && !hasTabs ? undefined : menu),
    })),
    clear && { name: '清空', press: () => act(() => clear(isEmpty), posts.clear, refused) },
    { name: isEditing ? '完成' : t('edit'), press: toggleEditing },
  ].filter((heading) => !!heading)

  function press(position: number) {
    setOpened(undefined)
    headings[position].press()
  }
  function choose(menu: Menu, option: Menu['options'][number]) {
    setOpened(undefined)
    change({ [menu.field]: option.id } as Partial<Start>)
  }

  return (
    <>
      <SortHeader list={headings} handleClickTab={press} />
      <View style={styles.list}>
        <PagedList
          {...posts}
          skeleton={<ShopPlaceholder />}
          ItemSeparatorComponent={Rule}
          renderList={({ item }) => (
            <SelectableRow selection={selection} row={item} label={item.goods_name}>
              {top?.(item, fields)}
              <SecondhandPostCard
                content={item}
                goods_type={fields.goods_type ?? item.goods_type} // in a mixed list no post tells its model
                width={isEditing ? 634 : 690}
                removeShodow
                jumpInfo={() => open(item)}
              />
            </SelectableRow>
          )}
        />
        {opened && (
          <FilterOptionPanel
            list={opened.options}
            handleClickPanel={(option) => choose(opened, option)}
            closeModal={() => setOpened(undefined)}
          />
        )}
      </View>
      <EditBar selection={selection} hint="请选择数据！" onDelete={() => setAsking(true)} />
      <ConfirmDialog
        modalVisible={isAsking}
        title="删除后将无法找回，确认是否删除？"
        clickSure={removeChosen}
        clickCancel={() => setAsking(false)}
      />
    </>
  )
}

const Rule = () => <View style={[CommonStyles.borderLine_1px, styles.rule]} />

const styles = StyleSheet.create({ list: { flex: 1 }, rule: { marginHorizontal: SW(30) } })
