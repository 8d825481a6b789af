// What the customers of the town's experts have said of them.
import { byId, region, timeOf, timeText } from '../region'
import { evaluateTypeOf } from './evaluations'
import { newestFirst } from './lists'
import { authorRecord } from './people'
import { levelNames, proServices, serviceNamed, type ProService } from './proServices'
import { expertFacts } from './providers'

interface ProEvaluation {
  id: number
  service: ProService
  person_id: number
  at: string
  stars: number
  text: string
  pictures: string[]
  answer: string
  order_id?: number
}

let judged: ProEvaluation[] | undefined

/** Most are from before the orders that the town still knows. None is of a need that a giver of advice served. */
const factsToEvaluations = () => [
  ...expertFacts.flatMap(({ id, evaluations = [], services = [] }) =>
    evaluations.map(({ person_id, at, stars, text, answer = '' }, i) => ({
      id: id * 100 + i,
      service: byId(proServices(), id * 10 + (i % services.filter(({ kind }) => !kind).length)),
      person_id,
      at,
      stars,
      text,
      answer,
      pictures: [],
    })),
  ),
  ...region.experts.flatMap(({ id: order_id, expert_id, service, person_id, at, review }) =>
    review
      ? {
          id: order_id * 100,
          service: serviceNamed(expert_id!, service!),
          person_id,
          at: at!,
          order_id,
          answer: '',
          pictures: [],
          ...review,
        }
      : [],
  ),
]

export const proEvaluations = (): ProEvaluation[] => (judged ??= factsToEvaluations())

export const evaluationOf = (order: { id: number }) => proEvaluations().find(({ order_id }) => order_id === order.id)

/** Of all that its provider offers, the newest first. */
export const evaluationsAbout = ({ person_id }: ProService) =>
  newestFirst(proEvaluations().filter(({ service }) => service.person_id === person_id))

export const proEvaluationRecord = (evaluation: ProEvaluation) => ({
  ...authorRecord(evaluation.person_id),
  ...levelNames(evaluation.service),
  evaluate_id: evaluation.id,
  evaluate_time: timeText(timeOf(evaluation.at)).slice(0, 16),
  service_score: evaluation.stars,
  evaluate_type: evaluateTypeOf(evaluation.stars),
  evaluate_content: evaluation.text,
  evaluate_pic: evaluation.pictures,
  reply_content: evaluation.answer,
})
