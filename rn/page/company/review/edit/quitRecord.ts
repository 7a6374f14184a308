import { mapValues } from 'es-toolkit'
import type { RatingForm } from '@/page/company/review/edit/ratingDraft'

/** What somebody had filled in who quits. Two of the names belong to each other's score: reports rely on that. */
export function quitRecord({ on_job, on_job_time, comment, ...scores }: RatingForm) {
  const filled = {
    edit_state: on_job || on_job_time || scores.total,
    employee_state: on_job,
    employee_length: on_job_time,
    total_scoal: scores.total,
    wage_scoal: scores.salary,
    team_scoal: scores.team,
    business_scoal: scores.development,
    development_scoal: scores.happiness,
    text_review: comment,
  }
  return mapValues(filled, value => (value ? 1 : 0))
}
