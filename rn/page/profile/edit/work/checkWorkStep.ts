/*
 * Checks the job of a step against an ordered table of faults. checkWorkStep switches on the
 * marking of rows, takes the first fault that applies and answers true if there is none; whether
 * the text is also shown depends on the fault and on the attempt.
 */
import { hasMajorOrProfession } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'
import { toast } from '@/core/message/toast'
import { cmpTimes, isFutureMouth } from '@/core/util/months'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

/** Told from the second attempt on: the first marks the rows. */
const missing = '请先完善你的工作信息'

/**
 * The order decides what is told, as the search stops at the first match: without an industry and
 * with a future end date, the member hears of the industry. A company name of 40 characters
 * passes, 41 do not.
 */
const faults: [isFault: (exp: WorkExp) => boolean, text: string][] = [
  [({ company }) => !company, missing],
  [({ company = '' }) => company.length > 40, '公司/单位名称最多40字'],
  [({ position, start_date }) => !position || !start_date, missing],
  [({ start_date = '' }) => isFutureMouth(start_date), '入职时间不能大于当前时间'],
  [({ end_date }) => !end_date, missing],
  [({ profession }) => !hasMajorOrProfession(profession), '请填写行业'],
  [({ major }) => !hasMajorOrProfession(major), '请填写方向'],
  [({ hasSubMajor, subMajors = [] }) => Boolean(hasSubMajor) && subMajors.length === 0, '请填写子方向'],
  [({ end_date = '' }) => isFutureMouth(end_date), '离职时间不能大于当前时间'],
  [({ start_date = '', end_date = '' }) => cmpTimes(start_date, end_date) === 1, '入职时间不能大于离职时间'],
  [({ description, sus_description }) => !description && !sus_description, '请添加经历描述'],
]

/** Whether the job of the step may be saved. */
export function checkWorkStep({ exp, needCheckFull, setNeedCheckFull }: WorkFormProps) {
  setNeedCheckFull(true)
  const text = faults.find(([isFault]) => isFault(exp))?.[1]
  // needCheckFull still has its value from before the call above, so it is false on the first
  // attempt. Other texts are told at once.
  if (text && (needCheckFull || text !== missing)) toast(text)
  return !text
}
