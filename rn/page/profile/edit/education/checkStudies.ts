/*
 * Holds one rule for each field of the studies and runs the requested ones until the first fault.
 * A fault stops the save, but its text may stay unsaid: `needCheckFull` in the form tells whether
 * an attempt came before this one. So the form must pass its current props each time.
 */
import dayjs from 'dayjs'
import { noDegree } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'
import { hasMajorOrProfession } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { cmpTimes, isFutureMouth } from '@/core/util/months'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'

interface Fault {
  text: string
  /** Told at the first attempt too. */
  isAlways?: boolean
}

type Form = Pick<EducationFormProps, 'exp' | 'needCheckFull' | 'setNeedCheckFull' | 'showDepartment' | 'editor'>

interface Attempt {
  fields: readonly Field[]
  /** The button counts as the one in the title bar. */
  fromTop?: boolean
}

const always = (text: string): Fault => ({ text, isAlways: true })
const missing = (name: string): Fault => ({ text: `请先完善你的${name}信息` })
const mostLetters = 40

/** Who still studies is shown what goes on in the direction. */
export const lacksDirection = ({ end_date = '', major2 }: EduExp) =>
  Number.parseInt(end_date, 10) >= dayjs().year() && !hasMajorOrProfession(major2)

/**
 * A rule returns undefined when it finds no fault. Key order matters, as `allFields` takes it over
 * and the check stops at the first fault. `major2` stands before `end_date`: without an end date
 * its year is NaN, so no direction is demanded and the missing date is reported instead.
 */
const rules = {
  // A missing degree counts as -1 and is treated like `noDegree`.
  degree: ({ degree = -1 }) => (degree < 0 || degree === noDegree ? missing('学历') : undefined),
  school({ school }) {
    if (!school) return missing('学校')
    // A name of 40 passes and one of 41 does not, counted by `length`.
    return school.length > mostLetters ? always('学校名称最多40字') : undefined
  },
  // The subject is demanded only while its row is shown; otherwise a member could be stopped by a
  // field that is not on the page.
  department: ({ department }, { showDepartment }) => (showDepartment && !department ? missing('专业') : undefined),
  start_date({ start_date }) {
    if (!start_date) return missing('开始时间')
    return isFutureMouth(start_date) ? always('开始时间不能大于当前时间') : undefined
  },
  major2: exp => (lacksDirection(exp) ? { text: '请选择关注方向' } : undefined),
  end_date({ start_date = '', end_date }) {
    if (!end_date) return missing('结束时间')
    return cmpTimes(start_date, end_date) === 1 ? always('开始时间不能大于结束时间') : undefined
  },
} satisfies Record<string, (exp: EduExp, form: Form) => Fault | undefined>

type Field = keyof typeof rules
export const allFields = Object.keys(rules) as Field[]
/**
 * Faults in these fields are also reported through `trackSave`.
 */
const recorded: readonly Field[] = ['degree', 'school']

/** Whether the studies may be saved. The first attempt marks what is missing, the next one says it. */
export function checkStudies(form: Form, { fields, fromTop }: Attempt) {
  const { exp, needCheckFull, setNeedCheckFull, editor } = form
  // `needCheckFull` was read before this call and keeps its earlier value through the loop. If it
  // was false, a press without a school returns false in silence and the rows turn to checking;
  // the next press shows the text. A name that is too long is told at once.
  setNeedCheckFull(true)
  for (const field of fields) {
    const fault: Fault | undefined = rules[field](exp, form)
    if (!fault) continue
    if (recorded.includes(field)) editor.trackSave(field, fromTop, { exp })
    if (fault.isAlways || needCheckFull) toast(fault.text)
    return false
  }
  return true
}
