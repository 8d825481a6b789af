import { useState } from 'react'
import { useFilter } from '@/hooks/useFilter'
import { OptionSheet } from '../dialogs/OptionSheet'
import { DropdownSelect } from '../forms/DropdownSelect'

/** The span of time that a log covers, by its place among these names: the first until the user chooses. */
export function useSpan(...names: string[]) {
  const [{ fields, turn }, choose] = useFilter<{ code?: number }>({})
  const [isOpen, setIsOpen] = useState(false)
  const select = (
    <>
      <DropdownSelect labelName={names[fields.code ?? -1]} clickBox={() => setIsOpen(true)} />
      <OptionSheet
        modalVisible={isOpen}
        list={names.map((name, i) => ({ id: i + 1, name }))}
        handleClickCancel={() => setIsOpen(false)}
        handleClickOpt={(code) => {
          setIsOpen(false)
          choose({ code })
        }}
      />
    </>
  )
  return {
    /** Its `code` is sent, and all of it belongs among the list's `deps`. */
    span: { code: fields.code ?? 0, turn },
    /** Shows the span, and lets the user choose another. */
    select,
  }
}
