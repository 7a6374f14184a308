import { codesText, type MoreOptionKind } from '@/page/job/filter/moreOptions'
import { anySalary, highest, isAnySalary, type SalaryRange } from '@/page/job/filter/salaryRanges'

type ListKind = 'degree' | 'work_times' | 'finances' | 'company_scales'

/** What the dialog behind "更多" asks of a job and its company, in the words that it shows. */
export interface MoreOptions {
  salaryInfo: { text: string; range: SalaryRange }
  otherInfo: Record<ListKind, readonly string[]> & { pr: { data: readonly string[] } }
}

interface Kind {
  name: ListKind | 'pr'
  /** As a first label it asks for nothing, whatever follows. */
  all: string
  param: string
  /** Industries go out by their names. */
  codes?: MoreOptionKind
  tracked: string
}

/** In the order in which they are sent and shown. */
export const listKinds: readonly Kind[] = [
  { name: 'degree', all: '全部', param: 'degree', codes: 'degree', tracked: 'education' },
  { name: 'work_times', all: '全部', param: 'work_time', codes: 'work_time', tracked: 'work_years' },
  { name: 'pr', all: '不限', param: 'pf', tracked: 'industry' },
  { name: 'finances', all: '全部', param: 'stage_id', codes: 'finances', tracked: 'financing' },
  { name: 'company_scales', all: '全部', param: 'people_id', codes: 'company_scales', tracked: 'company_size' },
]

export const labelsOf = ({ otherInfo }: MoreOptions, { name }: Pick<Kind, 'name'>) =>
  name === 'pr' ? otherInfo.pr.data : otherInfo[name]

export const withLabels = (options: MoreOptions, { name, all }: Kind, labels: readonly string[]): MoreOptions => {
  const data = labels.length > 0 ? labels : [all]
  return { ...options, otherInfo: { ...options.otherInfo, [name]: name === 'pr' ? { data } : data } }
}

/** The labels that ask for something. */
export const chosenLabels = (options: MoreOptions, kind: Kind) => {
  const labels = labelsOf(options, kind)
  return labels[0] === kind.all ? [] : labels.filter(label => label !== kind.all)
}

export const noSalary: MoreOptions['salaryInfo'] = { text: '全部', range: anySalary }

export const noMoreOptions: MoreOptions = {
  salaryInfo: noSalary,
  otherInfo: {
    degree: ['全部'],
    work_times: ['全部'],
    finances: ['全部'],
    company_scales: ['全部'],
    pr: { data: ['不限'] },
  },
}

/** Above the scale there is no end. */
const noUpperEnd = 1_000_000

function salaryParams([low, high]: SalaryRange) {
  const salary_min = low * 1000
  return high === highest
    ? { params: { salary_min, salary_max: noUpperEnd }, tracked: `${low}k以上` }
    : { params: { salary_min, salary_max: high * 1000 }, tracked: `${low}-${high}` }
}

/** The choice as a list is asked, how many values it has, and how it is recorded. */
export function transfromMoreOptionDataToQueryParams(options: MoreOptions) {
  const params: Record<string, string | number> = {}
  const pingParams: Record<string, string> = {}
  let hasFilterCount = 0

  const { range } = options.salaryInfo
  if (!isAnySalary(range)) {
    const salary = salaryParams(range)
    Object.assign(params, salary.params)
    pingParams.salary = salary.tracked
    hasFilterCount = 1
  }
  for (const kind of listKinds) {
    if (labelsOf(options, kind)[0] === kind.all) continue
    const chosen = chosenLabels(options, kind)
    params[kind.param] = kind.codes ? codesText(kind.codes, chosen) : chosen.join(',')
    pingParams[kind.tracked] = chosen.join(',')
    hasFilterCount += chosen.length
  }
  return { params, hasFilterCount, pingParams }
}
