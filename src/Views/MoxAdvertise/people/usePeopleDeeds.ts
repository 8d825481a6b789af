/*
 * Builds the buttons that the employer's lists of people share: invite, email, refuse and delete.
 * The first three come ready to use, while `remove` is a factory, since each list has its own
 * question and delete call. The caller passes in its paged list, and the deeds refresh it or take
 * a row out of it once something has changed. Pages pick the deeds they need and decide per row
 * which to show.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import type { Answer } from '@/api/client/operation'
import type { RowDeed } from '@/components/buttons/Deeds'
import { confirm, confirmDeletion } from '@/components/dialogs/confirm'
import { useAction } from '@/hooks/useAction'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { forgetInvitation, useInterviewInvite } from '../components/useInterviewInvite'
import type { Person } from './ResumeCard'

interface People<Row> {
  /**
   * The little that the deeds need of a paged list, so whatever offers these two methods can be
   * passed in.
   */
  removeRow(row: Row): void
  refresh(): void
}

/** Of a résumé that was sent to a job. */
interface Sent {
  /**
   * Missing or empty where the person did not apply, in which case an invitation names no job.
   */
  log_id?: Id
  job_name?: string
}

const picture = (sign: string) => `/moxBenefits/enterprise/${sign}.png`

/** What employers do with the people in their lists, as the buttons below a card. */
export function usePeopleDeeds<Row extends Person & Sent>(people: People<Row>, fair_id?: Id) {
  const act = useAction()
  const takeOut = useRemoval(people)
  const inviteTalent = useInterviewInvite()

  return {
    invite: {
      title: t('inviteInterview'),
      picture: picture('inviteFace'),
      run: ({ resume_id, log_id, job_name }: Row) =>
        act(async () => {
          // The list is fetched again only when the invitation reports success; otherwise the rows
          // stay as they are.
          if (await inviteTalent({ resume_id, log_id, jobName: log_id ? job_name : undefined, fair_id }))
            people.refresh()
        }),
    },
    email: {
      title: t('sendEmail'),
      picture: picture('sendEmail'),
      run: ({ resume_id }: Row) =>
        act(
          () => RecruitmentApi.sendEmailResume({ resume_id }),
          ({ msg }) => toast(msg),
        ),
    },
    refuse: {
      title: t('notFit'),
      picture: picture('notFit'),
      // Declining the question ends the chain before `addResumeImproper`, so nothing is sent. The
      // call needs a `log_id`, so this deed suits only lists of applications.
      run: (row: Row) =>
        act(
          async () =>
            (await confirm('确认将此简历标记为不合适吗？', { name: '提示', cancleText: '取消', sureText: '确定' })) &&
            RecruitmentApi.addResumeImproper({ log_id: row.log_id! }),
          () => {
            // `stageOf` ranks a remembered invitation above the server's status. Without
            // forgetting it first, the refreshed row would still read as invited after the
            // refusal.
            forgetInvitation(row)
            people.refresh()
          },
        ),
    },
    /** `send` deletes the entry; `after` gets the server's word. */
    remove: (
      question: string,
      send: (row: Row) => Promise<Answer>,
      after?: (answer: Answer) => void,
    ): RowDeed<Row> => ({
      title: t('delete'),
      picture: picture('del'),
      // The question is asked inside the function given to `takeOut`, so `send` runs only after a
      // yes.
      run: (row) => takeOut(row, async () => (await confirmDeletion(question)) && send(row), after),
    }),
  }
}
