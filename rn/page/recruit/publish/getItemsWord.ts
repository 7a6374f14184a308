/*
 * Turns the params of a position into the words shown in the fields of the form. getItemsWord
 * chooses by key: codes are looked up in tables of options, lists are joined with 、, and fields
 * without a case of their own are shown as they stand. What is not filled in, or has a code that
 * its table does not hold, gives an empty text.
 */
import { isSameId } from '@/core/util/isSameId'
import { type Choice, DEGREE_OPTIONS, type FieldKey, WORK_TIME_OPTIONS } from '@/page/recruit/publish/data/formFields'
import type { JobParams, PositionLevels } from '@/page/recruit/publish/data/jobParams'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

type Tables = Pick<PublishStore, 'constData' | 'mappingPfsObj'>

/**
 * The number 0 is looked up like other codes; only undefined and an empty text mean that nothing
 * was chosen.
 */
const chosenOf = (options: readonly Choice[], code?: number | string) =>
  code === undefined || code === '' ? '' : (options.find(({ id }) => isSameId(id, code))?.value ?? '')

/**
 * Takes the third level in either form: 'a,b,c' and a list of the three both give c, and fewer
 * than three give an empty text.
 */
export const categoryOf = (levels?: string | PositionLevels) =>
  (typeof levels === 'string' ? levels.split(',')[2] : levels?.[2]) ?? ''

/** The city that stands for all of its province. */
const wholeProvince = '全部'

function placeOf({ province = '', city = '', address }: JobParams) {
  // A municipality is its own city.
  const place = province + (city === wholeProvince || city === province ? '' : city)
  return address ? `${place} ${address}`.trim() : place
}

/**
 * 15 and 25 give 15-25k, and 15 without a highest salary gives 15- with an open end.
 */
const rangeOf = ({ salary_min, salary_max }: JobParams) =>
  salary_min ? `${salary_min}-${salary_max ? `${salary_max}k` : ''}` : ''

const highlightsOf = (keywords: string | readonly string[] = '') =>
  typeof keywords === 'string' ? keywords.replaceAll(',', '、') : keywords.join('、')

const industriesOf = (codes = '', known: Tables['mappingPfsObj']) =>
  codes
    .split(',')
    .flatMap(code => known[code]?.name ?? [])
    .join('、')

/** What stands in a field, in words. */
export function getItemsWord(key: FieldKey, params: JobParams, { constData, mappingPfsObj }: Tables): string {
  switch (key) {
    case 'work_time':
      return chosenOf(WORK_TIME_OPTIONS, params.work_time)
    case 'degree':
      return chosenOf(DEGREE_OPTIONS, params.degree)
    case 'salary_share':
      return rangeOf(params)
    case 'address':
      return placeOf(params)
    case 'position_type':
      return categoryOf(params.position_type)
    case 'major_new_lv2':
      return params.major_name_lv2 ?? ''
    case 'position_keyword':
      return highlightsOf(params.position_keyword)
    case 'job_level':
      return chosenOf(constData.job_levels ?? [], params.job_level)
    case 'industry':
      return industriesOf(params.industry, mappingPfsObj)
    default:
      return String(params[key] ?? '')
  }
}
