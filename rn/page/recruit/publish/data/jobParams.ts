import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, idIfAny, number, text } from '@/core/record/values'

/** The names on the way to a category, from the top. */
export interface PositionLevels {
  readonly 0?: string
  readonly 1?: string
  readonly 2?: string
}

const levels = record({ 0: text, 1: text, 2: text })

/** As such a record, or as the same names in one text. */
const positionType: Shape<string | PositionLevels> = value => {
  if (typeof value === 'string') return value
  const read = levels(value)
  return read?.[2] ? read : undefined
}

/** A list, or its entries in one text. */
const keywords: Shape<string | string[]> = value => {
  if (!Array.isArray(value)) return text(value)
  return value.every(entry => typeof entry === 'string') ? value : value.filter(entry => typeof entry === 'string')
}

/** The position that the form is about, field by field as the server names them. */
export const jobParams = record({
  position: text,
  position_type: positionType,
  company: text,
  cid: id,
  /** Whether the name of the company is shown; else it reads “某公司”. */
  is_public: number,
  province: text,
  city: text,
  address: text,
  description: text,
  work_time: id,
  degree: id,
  /** In thousands a month. */
  salary_min: number,
  salary_max: number,
  /** Monthly salaries in a year; 12 when unset. */
  salary_share: number,
  job_level: id,
  /** What the position is about, and which of its directions is hired first. */
  major_code_lv1: idIfAny,
  major_new: idIfAny,
  major_name_lv2: text,
  /** Of that direction; the recruiter's own ones are also in `stags`. */
  major_keywords: text,
  stags: text,
  position_keyword: keywords,
  gold_select: text,
  has_golden_job: flag,
  golden_job_unused: number,
  industry: text,
  email: text,
})

export interface JobParams extends Shaped<typeof jobParams> {}
