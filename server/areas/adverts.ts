import { CommonApi } from '../../src/api/CommonApi'
import { serve } from '../answers'

// Only the platform's own staff ever see the counts.
serve([CommonApi.addAdClickNum, CommonApi.addFixAdClickNum], () => null)
