import { emailRegex } from '@/core/util/emailRegex'
import { moreOptionsQueryParamsMap } from '@/page/job/filter/moreOptions'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'

/** A predicate that answers true refuses the value. */
type Refuses = (value: unknown) => boolean

export interface FormField {
  label: string
  /** Stands where nothing is filled in, and begins the reason of a refusal. */
  optType: string
  reg?: readonly Refuses[]
  /** The reasons, by the place of the predicate. */
  regMsg?: readonly string[]
  /** Can only be set before the position is published. */
  needEmptyEjid?: boolean
  numberOfLines?: number
  /** Typed in place. All others open a picker or a page. */
  component?: 'input'
}

export const REG_NOT_EMPTY: Refuses = value => value === undefined || value === null || value === ''

const isNoAddress: Refuses = value => !REG_NOT_EMPTY(value) && !emailRegex.test(String(value).trim())

const needed = { reg: [REG_NOT_EMPTY] }

export const FORM_FIELDS = {
  company: { label: '公司名称', optType: '请填写', needEmptyEjid: true, ...needed },
  position: { label: '职位名称', optType: '请填写', needEmptyEjid: true, ...needed },
  position_type: { label: '职位类别', optType: '请选择职位类别', needEmptyEjid: true },
  work_time: { label: '经验要求', optType: '请选择', ...needed },
  degree: { label: '最低学历', optType: '请选择', ...needed },
  salary_share: { label: '薪资范围', optType: '请选择' },
  salary_min: { label: '薪资范围', optType: '请选择', ...needed },
  industry: { label: '行业要求', optType: '请选择行业要求' },
  address: { label: '工作地点', optType: '请选择' },
  description: { label: '职位描述', optType: '请填写', numberOfLines: 3, ...needed },
  position_keyword: { label: '职位亮点', optType: '请选择', numberOfLines: 2 },
  major_new_lv2: { label: '招聘方向', optType: '请选择' },
  job_level: { label: '职位级别', optType: '请选择' },
  email: {
    label: '接收简历邮箱',
    optType: '请输入',
    component: 'input',
    reg: [isNoAddress],
    regMsg: ['请输入正确的邮箱地址'],
  },
  gold_select: { label: '职位类型', optType: '请选择' },
} as const satisfies Record<string, FormField>

export type FieldKey = keyof typeof FORM_FIELDS

export const CARD1_OPTIONS_WHOLE: readonly FieldKey[] = ['company', 'position', 'position_type']
export const CARD2_OPTIONS_WHOLE: readonly FieldKey[] = [
  'address',
  'description',
  'position_keyword',
  'major_new_lv2',
  'job_level',
  'email',
  'gold_select',
]
/** The requirements, side by side. */
export const SPECIAL_OPTIONS = ['work_time', 'degree', 'salary_share'] as const satisfies readonly FieldKey[]
export const INDUSTRY_OPTIONS: readonly FieldKey[] = ['industry']

/** In which order the pickers follow one another. */
export const AUTO_FILL_FIELDS = ['work_time', 'degree', 'salary_min'] as const satisfies readonly (keyof JobParams)[]

export interface Choice {
  id: number | string
  value: string
}

const choicesOf = (codes: Record<string, number>, ...labels: string[]): readonly Choice[] =>
  labels.map(value => ({ id: codes[value] ?? '', value }))

const { work_time, degree } = moreOptionsQueryParamsMap

/** What was chosen before is found by its code, also where the server has another name for it. */
export const WORK_TIME_OPTIONS: readonly Choice[] = [
  { id: 0, value: '不限' },
  ...choicesOf(work_time, ...Object.keys(work_time)),
]
export const DEGREE_OPTIONS = choicesOf(degree, '不限', '专科', '本科', '硕士', '博士', 'MBA')

/** The months that a year may be paid for. */
export const SALARY_MONTH_MIN_NUM = 12
export const SALARY_MONTH_MAX_NUM = 24

export const golden = '金牌职位'
export const ordinary = '普通职位'

/** How the server refuses somebody who is about to publish. */
export const JRET_4010_NO_JUDGE_USER_BLOCK = 4010
export const JRET_4066_HUMAN_RESOURCE_CERTIFICATION_FAIL = 4066
export const JRET_4070_ONLINE_JOB_NUM_LIMIT_NORMAL_ERR = 4070

/** What the form's buttons submit, by its state. */
export const BUTTON_STATUS = ['', 'publish', 'reopen', 'save'] as const
export type ButtonStatus = 0 | 1 | 2 | 3
export type SubmitType = (typeof BUTTON_STATUS)[ButtonStatus]
