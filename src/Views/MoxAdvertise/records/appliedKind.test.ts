import { JobKind, ResumeKind } from '@/utils/numberings'
import { appliedKind } from './appliedKind'

test.each([
  [{ position_type: '4', resume_type: ResumeKind.fullTime }, JobKind.quick],
  [{ position_type: '', resume_type: '3' }, JobKind.shop],
  [{ resume_type: ResumeKind.partTime }, JobKind.partTime],
  [{}, undefined],
])('%j is a job of kind %s', (record, kind) => expect(appliedKind(record)).toBe(kind))
