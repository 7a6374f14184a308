/*
 * Opens the pickers of the host for the requirements of a position and writes what is chosen to
 * the store. Each picker first works out from store.params which row to start on. Experience,
 * degree and salary then hand over to autoJumpNext, which opens the picker of the next one still
 * empty, so a single tap can lead through all three. The job level stands outside this chain.
 */
import { showList, showWheels } from '@/components/picker/hostPicker'
import { isSameId } from '@/core/util/isSameId'
import {
  AUTO_FILL_FIELDS,
  type Choice,
  DEGREE_OPTIONS,
  SALARY_MONTH_MAX_NUM,
  SALARY_MONTH_MIN_NUM,
  WORK_TIME_OPTIONS,
} from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { ConstData } from '@/page/recruit/publish/data/publishApi'

type Requirement = (typeof AUTO_FILL_FIELDS)[number]

const placeOf = (options: readonly Choice[], code: unknown, usual: number) => {
  const place = options.findIndex(({ id }) => isSameId(id, code as string))
  return place < 0 ? usual : place
}

const recordChoice = ({ dot }: PublishStore, key: string) => dot('publish_job', { operation: 'save_item', key })

export const handleClickWorkTime = (store: PublishStore) =>
  showList(
    store.page.react_id,
    {
      title: '经验要求',
      labels: WORK_TIME_OPTIONS.map(({ value }) => value),
      index: placeOf(WORK_TIME_OPTIONS, store.params.work_time, 1),
    },
    place => {
      store.set({ work_time: WORK_TIME_OPTIONS[place]?.id })
      recordChoice(store, 'work_time')
      autoJumpNext(store, 'work_time')
    },
  )

export const handleClickDegree = (store: PublishStore) =>
  showList(
    store.page.react_id,
    {
      title: '最低学历',
      labels: DEGREE_OPTIONS.map(({ value }) => value),
      index: placeOf(DEGREE_OPTIONS, store.params.degree, 2),
    },
    place => {
      store.set({ degree: DEGREE_OPTIONS[place]?.id })
      recordChoice(store, 'degree')
      autoJumpNext(store, 'degree')
    },
  )

export function handleClickJobLevel(store: PublishStore) {
  const { job_levels: levels = [] } = store.constData
  if (levels.length === 0) return
  const { job_level } = store.params
  // The level serves as a place counted from 1: level 3 starts on row 2, a missing one on row 0.
  // This needs ids that run 1, 2, 3 in the order of the list.
  const list = { title: '职位级别', labels: levels.map(({ value }) => value), index: Number(job_level || 1) - 1 }
  return showList(store.page.react_id, list, place => store.set({ job_level: levels[place]?.id }))
}

const months = Array.from(
  { length: SALARY_MONTH_MAX_NUM - SALARY_MONTH_MIN_NUM + 1 },
  (_, place) => `${SALARY_MONTH_MIN_NUM + place}薪`,
)

/**
 * Later columns are found by the labels chosen before them: data1 by the lowest salary, data2 by
 * the lowest and the highest, ending in the same months everywhere.
 */
const columnsOf = (salary: NonNullable<ConstData['salary']>) => ({
  data0: salary.map(({ value }) => value),
  data1: Object.fromEntries(salary.map(({ value, childs = [] }) => [value, childs.map(child => child.value)])),
  data2: Object.fromEntries(
    salary.map(({ value, childs = [] }) => [value, Object.fromEntries(childs.map(child => [child.value, months]))]),
  ),
})
type Columns = ReturnType<typeof columnsOf>

/** Some thousand entries: made once for each table of salaries. */
const made = new WeakMap<object, Columns>()

function salaryColumns(salary: NonNullable<ConstData['salary']>) {
  const columns = made.get(salary) ?? columnsOf(salary)
  made.set(salary, columns)
  return columns
}

/**
 * Gives the three starting rows as one string. When the lowest salary is not in a table that is
 * long enough, this is 14-4-0: row 14, row 4 of the highest salaries that belong to it, and the
 * first share. Shorter columns start on their last row instead.
 */
function startOf({ data0, data1 }: Columns, { salary_min, salary_max, salary_share = 12 }: JobParams) {
  const low = data0.indexOf(`${salary_min}k`)
  const lowest = low < 0 ? Math.min(14, data0.length - 1) : low
  const high = low < 0 ? -1 : (data1[`${salary_min}k`]?.indexOf(`${salary_max}k`) ?? -1)
  const following = data1[data0[lowest] ?? '']?.length ?? 0
  const share = high < 0 ? 0 : Math.max(0, months.indexOf(`${salary_share}薪`))
  return [lowest, high < 0 ? Math.min(4, following - 1) : high, share].join('-')
}

/** Lowest and highest salary, and how often a year it is paid. */
export function handleClickSalary(store: PublishStore) {
  const { salary = [] } = store.constData
  if (salary.length === 0) return
  const columns = salaryColumns(salary)
  const value = startOf(columns, store.params)
  return showWheels(store.page.react_id, { mode: 'selector', title: '月薪范围', value, ...columns }, choice => {
    const [first, second, third] = choice.split('-').map(Number)
    const low = columns.data0[first ?? -1] ?? ''
    const high = columns.data1[low]?.[second ?? -1]
    const share = months[third ?? -1]
    // An empty choice would still give row 0 for the first column, since Number('') is 0. Rows
    // outside the table leave the store as it is.
    if (!choice || !high || !share) return
    // The numbers are stored without their units: 15k becomes 15, and startOf puts the k back to
    // find the row again.
    store.set({
      salary_min: Number.parseFloat(low),
      salary_max: Number.parseFloat(high),
      salary_share: Number.parseInt(share, 10),
    })
    recordChoice(store, 'salary_share')
    // The chain knows the salary by salary_min, while the form has it under salary_share.
    autoJumpNext(store, 'salary_min')
  })
}

const pickers: Record<Requirement, (store: PublishStore) => unknown> = {
  work_time: handleClickWorkTime,
  degree: handleClickDegree,
  salary_min: handleClickSalary,
}

/** Goes on to the next requirement that is still empty. Of a position that is there, each is chosen by itself. */
export function autoJumpNext(store: PublishStore, key: Requirement) {
  const isEmpty = (field: Requirement) => store.params[field] === undefined || store.params[field] === ''
  if (store.formType === 'edit') return
  const place = AUTO_FILL_FIELDS.indexOf(key)
  // The two other requirements in turn, going on from the end to the beginning: after place 2 of
  // three come 0 and 1.
  const others = [1, 2].flatMap(step => AUTO_FILL_FIELDS[(place + step) % AUTO_FILL_FIELDS.length] ?? [])
  const next = others.find(isEmpty)
  if (next) pickers[next](store)
}
