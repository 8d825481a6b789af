/*
 * Lets the user choose a class and a subclass in a side panel, on a draft that reaches the owner
 * only through `handleSure`. `ClassSheet` keeps the chosen pair and, apart from it, the opened
 * first class, whose id decides which subclasses are loaded. A press in the first level sets both;
 * a press in the second pairs the subclass with the opened class. `Level` draws either list and
 * keeps nothing but whether it is folded.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { useRows } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { FailedView } from '../basics/EmptyView'
import { ImgContent } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { PictureButton } from '../buttons/PictureButton'
import { SidePanel } from '../dialogs/SidePanel'
import { Chip, Chips } from '../forms/Chip'

/**
 * Its id must stay the value that `when` tests below, or a sheet with nothing opened would ask for
 * subclasses.
 */
const NONE = { id: '' as Id, name: '' }
type Choice = typeof NONE

export interface ClassSheetProps {
  /** What it begins with, of either level. */
  chosen?: [Choice, Choice]
  closeModal(): void
  /** What isn't chosen comes as the empty text. Its owner closes the sheet. */
  handleSure(first: Id, second: Id, firstName: string, secondName: string): void
}

type ClassRow = Record<string, Id>

/**
 * The two levels may name their id field differently; the name is read from `classify_name` in
 * both.
 */
interface Source {
  /** Where a class of the first and of the second level has its id. */
  fields: [string, string]
  /**
   * Both loaders are dependencies of their `useRows`, so pass functions that keep their identity
   * between renders.
   */
  loadFirst(): Promise<Answer<ClassRow[]>>
  loadSecond(first: Id): Promise<Answer<ClassRow[]>>
}

/** What goods or services are, to be chosen in two levels. */
export function ClassSheet(props: ClassSheetProps & Source) {
  const { fields, loadFirst, loadSecond, chosen = [NONE, NONE], closeModal, handleSure } = props
  // `chosen` counts only when the sheet mounts; a later change of the prop doesn't alter the
  // draft.
  const [[first, second], choose] = useState(chosen)
  // Its subclasses stay on show after a reset.
  const [opened, setOpened] = useState(first)
  const firsts = useRows(loadFirst, [loadFirst])
  const seconds = useRows(() => loadSecond(opened.id), [loadSecond, opened.id], { when: opened.id !== '' })

  // Pressing the class that is chosen already keeps its subclass, any other drops it. With 3 and
  // its subclass 31 chosen, a press on 3 leaves both, and a press on 4 gives 4 with `NONE`.
  const chooseFirst = (choice: Choice) => {
    setOpened(choice)
    choose([choice, isSame(choice.id, first.id) ? second : NONE])
  }

  // The second level pairs with `opened`, not `first`: after a reset `first` is `NONE`, and a
  // press on a subclass still on show brings its parent back as well.
  return (
    <SidePanel
      head={t('classify')}
      closePanel={closeModal}
      handleRest={() => choose([NONE, NONE])}
      handleSure={() => handleSure(first.id, second.id, first.name, second.name)}
    >
      <Level title="一级分类" classes={firsts} field={fields[0]} chosen={first} onChoose={chooseFirst} />
      <Level
        title="二级分类"
        classes={seconds}
        field={fields[1]}
        chosen={second}
        onChoose={(choice) => choose([opened, choice])}
      />
    </SidePanel>
  )
}

interface LevelProps {
  title: string
  classes: ReturnType<typeof useRows<Answer<ClassRow[]>>>
  field: string
  chosen: Choice
  onChoose(choice: Choice): void
}

function Level({ title, classes, field, chosen, onChoose }: LevelProps) {
  // Folding only hides the chips. The rows are held by `ClassSheet`, so unfolding doesn't load
  // them again.
  const [isOpen, setOpen] = useState(true)
  const choices = classes.data.map((row) => ({ id: row[field] ?? '', name: String(row.classify_name ?? '') }))
  return (
    <View>
      <View style={[CommonStyles.flexBetween, styles.title]}>
        <Text style={look.cardTitle}>{title}</Text>
        <PictureButton
          label={(isOpen ? '收起' : '展开') + title}
          picture={`/LocalECommerce/home/suit_${isOpen ? 1 : 2}.png`}
          width={26}
          onPress={() => setOpen(!isOpen)}
        />
      </View>
      {isOpen && classes.state === 'loading' && <ImgContent width={150} height={68} radius={8} />}
      {isOpen && classes.state === 'failed' && <FailedView isSmall retry={classes.reload} />}
      {isOpen && (
        <Chips>
          {choices.map((choice) => (
            <Chip
              key={choice.id}
              role="radio"
              label={choice.name}
              isChosen={isSame(choice.id, chosen.id)}
              onPress={() => onChoose(choice)}
            />
          ))}
        </Chips>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ title: { height: SH(80) } })
