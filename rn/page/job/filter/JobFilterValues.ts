/** What jobs are filtered by, in the words of the options. */
export interface JobFilterValues {
  province: string
  city: string
  salary: string
  degree: string
  work_times: readonly string[]
  finances: readonly string[]
  company_scales: readonly string[]
  sortby: string
  /** Codes of the industry and of a part of it, and their names. */
  pf: string
  mj: string
  profession?: string
  major?: string
}

const all = '全部'
const recommendedCities = '推荐城市'

export const noJobFilter: JobFilterValues = {
  province: recommendedCities,
  city: '全国',
  salary: all,
  degree: all,
  work_times: [all],
  finances: [all],
  company_scales: [all],
  sortby: 'default',
  pf: all,
  mj: all,
}

const isChosen = (...names: (string | undefined)[]) => names.every(name => name && name !== all)

function placeOf({ province, city }: JobFilterValues) {
  if (province === recommendedCities) return city === '全国' ? [all, all] : [city, all]
  // The rest of a province is written in two ways.
  return [province, city === '其他' || city === '其它' ? all : city]
}

/** The same as a list asks for it. */
export function toJobQuery(values: JobFilterValues) {
  const { work_times, finances, company_scales, pf, mj, profession, major } = values
  const [province, city] = placeOf(values)
  return {
    ...values,
    province,
    city,
    work_times: work_times.join(','),
    finances: finances.join(','),
    company_scales: company_scales.join(','),
    ...(isChosen(pf, profession) ? { pf, profession } : { pf: '', profession: '' }),
    ...(isChosen(mj, major) ? { mj, major } : { mj: '', major: '' }),
  }
}
