/*
 * Lets the user pick one of two résumé kinds and then leads to the screen that fits. The button
 * only opens a bottom sheet. Pressing a picture there changes the picked kind, and the sheet's own
 * button starts the request. Its answer decides between the résumé that exists and an empty form,
 * and is dropped when this screen is no longer on top.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { RoundButton } from '@/components/buttons/RoundButton'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Icon } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ResumeKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { RESUME_KINDS } from '../codes'

const { navigate } = NavigationService

/**
 * `chosen` and `plain` become part of a picture's path, so their spelling has to match the file
 * names, oddities included. With `worker` picked, the tiles show noSelectWhiteCollar.png and
 * selectGeneral.png. The text below a tile comes from `RESUME_KINDS` by `kind`.
 */
const KINDS = [
  { kind: ResumeKind.fullTime, chosen: 'selectWhitCollar', plain: 'noSelectWhiteCollar' },
  { kind: ResumeKind.worker, chosen: 'selectGeneral', plain: 'noSelectGeneral' },
]

/** Asks for the kind, then opens the résumé of that kind that is there already, or the form for a first one. */
export function NewResumeButton() {
  const [isAsking, setIsAsking] = useState(false)
  // Starts with a kind, so `create` never has to deal with nothing picked. It lives outside the
  // sheet, so the last pick is still there when the sheet is opened again.
  const [type, setType] = useState<number>(ResumeKind.fullTime)
  const { isOnTop } = useScreen()
  const act = useAction()

  // The answer is used only to learn whether a résumé of this kind exists and under which id.
  const create = () => {
    // Unmounts the sheet before the request starts, so its button can't be pressed a second time
    // meanwhile.
    setIsAsking(false)
    act(
      () => RecruitmentApi.isAddResume<{ is_exist_resume?: Id; resume_id: Id } | null>({ type }),
      ({ data }) => {
        // The answer may come after the user has gone to another screen, and navigating then would
        // pull them away from it.
        if (!isOnTop()) return
        // `data` may be null, which leads to the empty form. Inside the branch the flag has been
        // read from `data`, hence the `!`. A flag of 1 with `resume_id` 7 opens résumé 7.
        if (isOne(data?.is_exist_resume))
          navigate('AdvertiseAddResumeTwo', { isAdd: 1, resume_id: data!.resume_id, type })
        else navigate('AdvertiseAddResumeWhite', { type })
      },
    )
  }

  return (
    <>
      <GuardedButton title="新增" uploadTo={() => setIsAsking(true)} />
      {isAsking && (
        <BottomSheet style={styles.sheet} onOutside={() => setIsAsking(false)}>
          <Text style={look.heading}>请选择新增简历类型</Text>
          <View role="radiogroup" style={styles.kinds}>
            {KINDS.map(({ kind, chosen, plain }) => (
              <Pressable
                key={kind}
                role="radio"
                aria-checked={kind === type}
                style={styles.kind}
                onPress={() => setType(kind)}
              >
                <View>
                  <Icon picture={`/MoxAdvertise/user/${kind === type ? chosen : plain}.png`} width={194} />
                  {kind === type && (
                    <Icon picture="/MoxAdvertise/user/selectCircle.png" width={194} style={styles.circle} />
                  )}
                </View>
                <Text style={kind === type ? look.cardTitle : look.body}>{RESUME_KINDS.get(kind)}</Text>
              </Pressable>
            ))}
          </View>
          <RoundButton title="确定" btnWidth={SW(320)} sure={create} />
        </BottomSheet>
      )}
    </>
  )
}

/**
 * `circle` is as wide as the picture it lies on and takes no room of its own, so the tiles don't
 * move when the pick changes.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: SH(40), paddingVertical: SH(40) },
  kinds: { flexDirection: 'row', gap: SW(90) },
  kind: { alignItems: 'center', gap: SW(16) },
  circle: { position: 'absolute' },
})
