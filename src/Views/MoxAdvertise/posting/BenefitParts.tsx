/*
 * Lets an employer choose the benefits of a job from a catalogue and manage the company's own
 * entries in it. The chosen ones belong to the form and change only through `change`; the
 * catalogue is loaded here and fetched again after an addition or deletion. A long press on a
 * catalogue tag starts a deletion mode, in which a press deletes from the catalogue instead of
 * choosing. Both lists are matched by `welfare_id`, and both are drawn with the same `Tag`.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Gap, Line } from '@/components/cards/listing'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { sendLine } from '@/components/dialogs/sendLine'
import { Chips } from '@/components/forms/Chip'
import { FormPart } from '@/components/forms/FormPart'
import { RetryLink } from '@/components/forms/RowButton'
import { Icon } from '@/components/media/Picture'
import { useOptionRows } from '@/components/pickers/useOptions'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { int, isSame } from '@/utils/values'
import type { JobBenefit } from './jobPosting'

interface Props {
  benefits: JobBenefit[]
  /**
   * Takes a function and not a finished list, so that a change made after waiting for the server
   * builds on the choice as it is then, not as it was when the request began.
   */
  change(to: (benefits: JobBenefit[]) => JobBenefit[]): void
}

/**
 * Entries with a `firm_id` above 0 belong to the company; only these can be deleted.
 */
const isOwn = ({ firm_id }: JobBenefit) => int(firm_id) > 0

/** What a job brings beside its pay: what was chosen, and all there is to choose, with the company's own. */
export function BenefitParts({ benefits, change }: Props) {
  const all = useOptionRows(() => RecruitmentApi.benefitsList<JobBenefit[]>({ is_job: 1 }))
  // Set by a long press on any catalogue tag and ended by the button in the head row. It stays on
  // after a deletion, so several entries can go in turn.
  const [isDeleting, setIsDeleting] = useState(false)
  const act = useAction()
  // Compares ids, not objects, because a reload may bring new objects for the same benefits.
  const isChosen = ({ welfare_id }: JobBenefit) => benefits.some((one) => isSame(one.welfare_id, welfare_id))
  // Removes by id from the job's choice alone: dropping 5 from 3, 5, 8 leaves 3, 8, and an id that
  // is not chosen changes nothing. The catalogue is untouched.
  const drop = ({ welfare_id }: JobBenefit) =>
    change((chosen) => chosen.filter((one) => !isSame(one.welfare_id, welfare_id)))

  const add = () =>
    act(
      () =>
        sendLine(
          '添加职位福利',
          { placeholder: '输入添加职位福利' },
          (benefit) => RecruitmentApi.addFirmBenefits<JobBenefit>({ benefit }),
          CANCEL_OR_CONFIRM,
        ),
      ({ data }) => {
        // The answer carries the new entry, so it is chosen for this job at once. The reload then
        // brings it into the catalogue below, where it shows as chosen.
        change((chosen) => [...chosen, data as JobBenefit])
        all.reload()
      },
    )
  // One handler for both modes of a catalogue tag. Outside deletion mode a press can only add;
  // taking a benefit off the job is done in the upper list.
  const press = (benefit: JobBenefit) => {
    // A second press on a chosen benefit gives a toast and adds nothing, so no id is entered
    // twice, which the keys of the upper list rely on.
    if (!isDeleting) return isChosen(benefit) ? toast('您已添加过该职位福利') : change((chosen) => [...chosen, benefit])
    // In deletion mode, entries that are not the company's own ignore the press; they show no mark
    // either.
    if (!isOwn(benefit)) return
    act(
      () => RecruitmentApi.delFirmBenefits({ id: benefit.welfare_id, status: -1 }),
      () => {
        // A deleted benefit must leave the job too, or the form would go on holding an entry that
        // the catalogue no longer has.
        drop(benefit)
        all.reload()
      },
    )
  }

  return (
    <>
      <FormPart title="职位福利">
        <Chips>
          {!benefits.length && <Text style={[look.hint, styles.none]}>请在下面的标签中选择</Text>}
          {benefits.map((benefit) => (
            <Tag
              key={benefit.welfare_id}
              name={benefit.welfare_name}
              label={`取消${benefit.welfare_name}`}
              isChosen
              hasMark
              onPress={() => drop(benefit)}
            />
          ))}
        </Chips>
      </FormPart>
      <FormPart title="福利标签">
        <Line style={styles.head}>
          <SmallButton onPress={add}>
            <Icon picture="/MoxAdvertise/user/addIcon.png" width={32} />
            <Text style={look.link}>自定义</Text>
          </SmallButton>
          <Gap />
          <SmallButton onPress={() => setIsDeleting(false)}>
            <Text style={isDeleting ? look.link : look.hint}>{isDeleting ? '完成' : '长按标签可删除'}</Text>
          </SmallButton>
        </Line>
        <RetryLink {...all} />
        <Chips>
          {all.data.map((benefit) => (
            <Tag
              key={benefit.welfare_id}
              name={benefit.welfare_name}
              isChosen={isChosen(benefit)}
              hasMark={isDeleting && isOwn(benefit)}
              onPress={() => press(benefit)}
              onLongPress={() => setIsDeleting(true)}
            />
          ))}
        </Chips>
      </FormPart>
    </>
  )
}

interface TagProps {
  name: string
  /**
   * Read out in place of the name. The upper list sets it, because a press there cancels the
   * benefit.
   */
  label?: string
  isChosen: boolean
  /** A press takes it away. */
  hasMark: boolean
  /**
   * Called without arguments, so handlers never receive the press event.
   */
  onPress(): void
  /**
   * Given only by the catalogue; the chosen tags above have no long press.
   */
  onLongPress?(): void
}

const Tag = ({ name, label, isChosen, hasMark, onPress, onLongPress }: TagProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-pressed={isChosen}
    style={[styles.tag, isChosen && styles.chosen]}
    onPress={() => onPress()}
    onLongPress={onLongPress}
  >
    <Text numberOfLines={2} style={[look.secondary, styles.name, isChosen && styles.chosenName]}>
      {name}
    </Text>
    {hasMark && <Icon picture="/home/imgClose.png" width={26} />}
  </Pressable>
)

/**
 * `chosen` and `chosenName` come last in their style arrays, so they override the plain tag's
 * background and text. `maxWidth` with `flexShrink` lets a long name wrap within the tag.
 */
const styles = StyleSheet.create({
  none: { lineHeight: lineOf(SH(56)) },
  head: { marginBottom: SH(20) },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(8),
    maxWidth: '100%',
    minHeight: SH(56),
    paddingVertical: SH(8),
    paddingHorizontal: SW(24),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
  chosen: { backgroundColor: color.themeColor },
  name: { flexShrink: 1 },
  chosenName: { color: color.white, fontWeight: '700' },
})
