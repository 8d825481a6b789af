/*
 * Lets the user choose a résumé and turns that choice into the result of a promise. `askResume`
 * fetches the résumés, presents the dialog and waits for `choose`, which the dialog calls through
 * its two callbacks. An undefined result tells the caller not to go on.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { DropdownSelect } from '@/components/forms/DropdownSelect'
import { present } from '@/hooks/present'
import { rowsOf } from '@/hooks/rows'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface Resume {
  resume_id: Id
  resume_name: string
}

/** Within a deed: asks with which résumé the user joins a fair. Ends with its id, or with nothing. */
export async function askResume() {
  const answer = await RecruitmentApi.myResumeList<Resume[]>()
  // Cancelling, going back and leaving to write a new résumé all end in undefined. A failed
  // request does so too, after the user has been told, so callers need not report anything
  // themselves.
  if (answer.code === 200)
    return present<Id | undefined>(
      (choose) => (
        <ResumeChooserDialog resumeList={rowsOf(answer)} handleSure={choose} hideModal={() => choose(undefined)} />
      ),
      undefined,
    )
  tellFailure(answer)
  return undefined
}

/**
 * Each of the two callbacks settles the waiting `askResume`, so every way out of the dialog has to
 * call one of them.
 */
interface Props {
  resumeList: Resume[]
  handleSure(resume_id: Id): void
  hideModal(): void
}

function ResumeChooserDialog({ resumeList, handleSure, hideModal }: Props) {
  // The first résumé is chosen from the start, so confirming at once works. With an empty list
  // nothing is chosen, and `sure` takes its other branch.
  const [chosen, choose] = useState<Resume | undefined>(resumeList[0])
  const [isOpen, setIsOpen] = useState(false)
  // `handleSure` ends the question by itself. Without a résumé the dialog is closed first, and
  // then a toast asks the user to create one.
  const sure = () => {
    if (chosen) return handleSure(chosen.resume_id)
    hideModal()
    toast('您还没有简历，快去新建简历吧！')
  }
  // Closing comes first, so the dialog does not stay above the new screen and the waiting deed
  // comes to its end.
  const create = () => {
    hideModal()
    NavigationService.navigate('AdvertiseSelect')
  }

  return (
    <ConfirmDialog
      modalVisible
      customMsg
      name="确认参加招聘会吗？"
      cancleText="取消"
      sureText="确定"
      clickSure={sure}
      clickCancel={hideModal}
      backAction={hideModal}
    >
      <View style={styles.choice}>
        <DropdownSelect labelName={chosen?.resume_name ?? '选择简历'} clickBox={() => setIsOpen(!isOpen)} />
        {isOpen && (
          <ScrollView style={styles.list}>
            {resumeList.map((resume) => (
              <Pressable
                key={resume.resume_id}
                role="option"
                aria-selected={resume === chosen}
                style={styles.resume}
                onPress={() => {
                  // Keeps the row itself and not its id, so `aria-selected` can compare by
                  // identity.
                  choose(resume)
                  setIsOpen(false)
                }}
              >
                <Text numberOfLines={1} style={look.body}>
                  {resume.resume_name}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        )}
        <View style={CommonStyles.flexCenter}>
          <Text style={look.hint}>没有合适的?</Text>
          <SmallButton onPress={create}>
            <Text style={look.link}>创建新简历</Text>
          </SmallButton>
        </View>
      </View>
    </ConfirmDialog>
  )
}

/**
 * The list's height of 220 holds two rows of 80 and three quarters of a third, and the cut row
 * shows that there is more to scroll to.
 */
const styles = StyleSheet.create({
  choice: { alignItems: 'center', gap: SW(20), marginBottom: SH(20) },
  list: { alignSelf: 'stretch', maxHeight: SH(220) },
  resume: { alignItems: 'center', justifyContent: 'center', height: SH(80) },
})
