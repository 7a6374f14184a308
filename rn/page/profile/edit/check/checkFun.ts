import { toJson } from '@/core/host/Json'
import { hasMajorOrProfession } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'
import { toast } from '@/core/message/toast'
import { cmpTimes, isFutureMouth } from '@/core/util/months'

const mostLetters = 40

/** What a form hands to the check of its job. */
export interface WorkForm {
  exp: WorkExp
  isStudent?: boolean
  /** Skills cannot be chosen in the form. */
  hidesTags?: boolean
  /** Whether missing values are told: from the second attempt on. The first marks them. */
  needCheckFull?: boolean
  setNeedCheckFull?: (needed: boolean) => void
  ping?: (fields: { ping_type: string; errorInfo?: string }) => void
  /** The names of the skills that are chosen. */
  getSelectedTags?: () => readonly string[]
}

interface Fault {
  text: string
  /** Told at the first attempt too. */
  isAlways?: boolean
}

const always = (text: string): Fault => ({ text, isAlways: true })

const rules = {
  company({ exp: { company } }: WorkForm) {
    if (!company) return { text: '请输入公司名称' }
    if (company.length > mostLetters) return always('公司/单位名称最多40字')
  },
  profession: ({ exp }: WorkForm) => (hasMajorOrProfession(exp.profession) ? undefined : always('请选择行业')),
  start_date({ exp: { start_date } }: WorkForm) {
    if (!start_date) return { text: '请选择在职时间' }
    if (isFutureMouth(start_date)) return { text: '入职时间不能大于当前时间' }
  },
  end_date({ exp: { start_date, end_date } }: WorkForm) {
    if (!end_date) return { text: '请选择离职时间' }
    if (isFutureMouth(end_date)) return always('离职时间不能大于当前时间')
    if (start_date && cmpTimes(start_date, end_date) === 1) return always('入职时间不能大于离职时间')
  },
  position: ({ exp }: WorkForm) => (exp.position ? undefined : { text: '请输入职位名称' }),
  lv3_code: ({ exp }: WorkForm) => (exp.lv3_code ? undefined : always('请选择职位类别')),
  description({ exp, isStudent, hidesTags, getSelectedTags }: WorkForm) {
    if (exp.description || (!isStudent && getSelectedTags?.().length)) return undefined
    return always(isStudent || hidesTags ? '请添加经历描述' : '请选择技能标签')
  },
} satisfies Record<string, (form: WorkForm) => Fault | undefined>

type WorkField = keyof typeof rules

const allFields = Object.keys(rules) as WorkField[]

/** Whether the job may be saved. The first fault is told to the member, the others only to the records. */
export function checkFun(form: WorkForm, fields: readonly WorkField[] = allFields, without: readonly WorkField[] = []) {
  for (const list of [fields, without]) {
    if (!Array.isArray(list)) throw new Error(`workExp check->items必须是undefined或者数组，不能是:${typeof list}`)
  }
  const { needCheckFull, setNeedCheckFull, ping } = form
  setNeedCheckFull?.(true)
  const faults = fields
    .filter(field => !without.includes(field))
    .flatMap(item => {
      const fault: Fault | undefined = rules[item]?.(form)
      return fault ? { item, text: Boolean(fault.isAlways || needCheckFull) && fault.text } : []
    })
  const [first] = faults
  if (!first) return true
  ping?.({ ping_type: 'save_check_fail', errorInfo: toJson(faults) })
  if (first.text) toast(first.text)
  return false
}

/** The same for the steps of a guide, which name last what they ask for: without a list everything, with an empty one nothing. */
export const checkV2 = (form: WorkForm, _fields?: null, asked: readonly WorkField[] = allFields) =>
  checkFun({ ...form, needCheckFull: true }, asked)
