import { convert, JobKind, ResumeKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

interface Application {
  position_type?: Id
  resume_type?: Id
}

/** The `JobKind` of a job for which one has applied. Where the record lacks it, the résumé's kind tells. */
export const appliedKind = ({ position_type, resume_type }: Application) =>
  int(position_type) || convert(resume_type, ResumeKind, JobKind)
