import { marks } from '../marks'
import { byId, region } from '../region'
import { firmOfJob } from './firms'
import { agoText } from './lists'
import { talentRecord, type Resume } from './resumes'

/** Which firms follow a person. */
export const talentFollowers = marks()

const untilNow = '至今'

/** A résumé in full. What only an employer or only its owner is told, they add. */
export function resumeDetail(resume: Resume) {
  const { schools = [], work = [], projects = [], skills = [], district = '' } = resume
  const row = talentRecord(resume)
  const home = byId(region.places, byId(region.people, resume.person_id).place_id)
  return {
    base_info: {
      ...row,
      resume_username: row.user_name,
      lately_time: agoText(resume.at),
      living_city_name: '澄溪市',
      living_region_name: home.district,
      time: row.time_label,
    },
    intention_info: [
      {
        id: resume.id,
        job_name: resume.title,
        job_trade: resume.classes[1],
        money_area: row.money_area,
        settle_name: resume.settle,
        hope_city: `澄溪市${district}`,
        report_duty_time: resume.start,
        current_status: resume.state,
      },
    ],
    work_experience: work.map((one, id) => ({
      id,
      company_name: one.employer ?? firmOfJob(one)!.name,
      work_start_time: one.from,
      work_end_time: one.to ?? untilNow,
      job_name: one.job,
      work_duty: one.duties,
    })),
    education_experience: schools.map((one, id) => ({
      id,
      school_name: one.name,
      education_start_time: one.from,
      education_end_time: one.to,
      education: one.level,
      specialty: one.major ?? '',
    })),
    project_experience: projects.map((one, id) => ({
      id,
      project_name: one.name,
      project_start_time: one.from,
      project_end_time: one.to,
      position: one.job,
      project_detail: one.duties,
    })),
    vocational_skills: skills.map((one, id) => ({ id, major_name: one.name, get_time: one.got })),
    assessment_self: resume.about,
  }
}
