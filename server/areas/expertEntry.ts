// How somebody becomes an expert.
import { Review } from '../../src/utils/numberings'
import { Refusal } from '../answers'
import { control } from '../controls'
import { userNamed } from '../records/people'
import { applicationOf } from '../records/providers'

control<{ user: string; answer: keyof typeof Review; reason: string }>('reviewExpert', {
  title: 'Review who has applied as an expert',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'homeProvider', answer: ['approved', 'refused', 'waiting'], reason: '' },
  run({ user, answer = 'approved', reason }) {
    const application = applicationOf(userNamed(user))
    if (!application) throw new Refusal(400, 'They have not applied')
    const isRefused = answer === 'refused'
    Object.assign(application, { review: Review[answer], reason: isRefused ? reason || '请上传清晰的资质证书。' : '' })
  },
})
