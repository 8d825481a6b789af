import type { Answer } from '../../api/client/operation'
import { rowsOf } from '../../hooks/rows'
import { useAction } from '../../hooks/useAction'
import { useRows, type LoadOptions } from '../../hooks/useLoad'
import { toast } from '../../platform/overlays'

/**
 * For a choice from one of the server's lists. The list is asked for at once, so that a press need not wait; `choose` is
 * the deed of that press. `subject` tells the user what there is none of, unless `none` says more.
 */
export function useOptions<Option extends object>(
  load: () => Promise<Answer<Option[]>>,
  subject: string,
  { none = `${subject}选择列表为空~`, when }: { none?: string } & Pick<LoadOptions, 'when'> = {},
) {
  const early = useRows(load, [load], { when }) // asks once: by value all functions are alike
  const act = useAction()
  return (choose: (options: Option[]) => Promise<Answer | void>) =>
    act(async () => {
      // A list that is late, has failed or was empty gets another chance.
      const answer = early.data.length ? undefined : await load()
      if (answer && answer.code !== 200) return answer
      const options = answer ? rowsOf(answer) : early.data
      if (options.length) return choose(options)
      toast(none)
    })
}
