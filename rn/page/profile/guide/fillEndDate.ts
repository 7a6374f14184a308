/*
 * Opens a month picker for the end of a job or of studies, checks the choice against the start
 * date, and saves it. Both functions put away the keyboard, work out a starting value, and save
 * from the picker's callback. An end before the start brings a toast and nothing is saved.
 */
import dayjs from 'dayjs'
import { pick } from 'es-toolkit'
import { Keyboard } from 'react-native'
import { newEndDegreeTimeMatch } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { cmpTimes } from '@/core/util/months'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { saveEduExpDate, saveExpDate } from '@/page/profile/edit/save/saveExpDate'

type Page = Pick<PageContextValue, 'react_id' | 'req' | 'auth_info'>

/**
 * Only these fields of the job go into the save; `cur` and `tags` have defaults for jobs that lack
 * them.
 */
const workFields = ['id', 'company', 'position', 'start_date', 'description', 'cur', 'tags'] as const
const eduFields = ['id', 'school', 'department', 'sid', 'degree', 'start_date', 'description', 'cur', 'tags'] as const

/** Also when the two cannot be compared. */
const endsBefore = (end: string, start?: string) => Boolean(start) && (cmpTimes(start ?? '', end) ?? 1) > 0

/** Lets the member choose when a job ended, and saves it. */
export function fillWorkEndDate(job: WorkExp, page: Page) {
  Keyboard.dismiss()
  // Without an end date the picker starts at the current month, unpadded, such as '2024-3'.
  const value = job.end_date || dayjs().format('YYYY-M')
  showExpDateYearMonthPicker(page.react_id, value, true, false, false, end_date => {
    if (endsBefore(end_date, job.start_date)) toast('离职时间不能小于入职时间')
    else saveExpDate({ cur: 0, tags: [], ...pick(job, workFields), end_date }, page, 'work_end_date')
  })
}

/** The year in which studies usually end. */
const graduationOf = ({ start_date, degree }: EduExp) =>
  (Number.parseInt(start_date ?? '', 10) || dayjs().year()) + newEndDegreeTimeMatch(degree)

/** The same for studies, which may end in a year to come. */
export function fillEduEndDate(studies: EduExp, page: Page) {
  Keyboard.dismiss()
  // A start of '2019-09' and a match of 4 years give '2023-6'. Without a readable start year, the
  // current year is used.
  const value = studies.end_date || `${graduationOf(studies)}-6`
  const save = (end_date: string) => {
    if (endsBefore(end_date, studies.start_date)) toast('毕业时间不能小于入学时间')
    else saveEduExpDate({ cur: 0, tags: [], ...pick(studies, eduFields), end_date }, page, 'education_end_date')
  }
  // The latest choice is June eight years ahead: in 2024, '2032-6'.
  const limits = { maxValue: `${dayjs().year() + 8}-6` }
  showExpDateYearMonthPicker(page.react_id, value, true, false, true, save, '毕业时间', limits)
}
