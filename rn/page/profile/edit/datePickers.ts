/*
 * Opens the host's wheels for the months and years of jobs and studies, and turns what comes back
 * into dates for the caller's callback. Each picker builds its lists of years first, finds the
 * place of the present value in them, and later reads the answer as places in those same lists.
 * The callback is left alone when the host's answer holds no usable choice. A separate check words
 * what is wrong with a pair of dates, for forms to show.
 */
import dayjs from 'dayjs'
import { range } from 'es-toolkit'
import { showList, showWheels } from '@/components/picker/hostPicker'
import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PickerOptions } from '@/core/host/methods/PickerMethods'
import { currentPage } from '@/core/page/currentPage'
import { ping } from '@/core/tracking/ping'
import { cmpTimes, isFutureMouth } from '@/core/util/months'

// Months and years of jobs and studies, chosen on the host's wheels. Who chooses nothing changes nothing.

const firstYear = 1970
const yearLabel = (year: number) => `${year}年`
/**
 * The end of range is left out, hence the one added: 2020 to 2022 gives 2020, 2021 and 2022.
 */
const yearsBetween = (from: number, to: number) => range(from, to + 1)

/** Its year; this year for what goes on, or where none can be read. */
const yearOf = (month?: string | null) => Number.parseInt(month ?? '', 10) || dayjs().year()

interface Limits {
  minValue?: string
  maxValue?: string
  disabled?: boolean
}

/**
 * Without a component in the page's req nothing is sent.
 */
function track(ping_type: string, fields?: object) {
  const { req } = currentPage
  if (req.component) ping({ event_name: 'profile_exp_date_picker_track', req, ping_type, ...fields })
}

const usualTitle = (isEnd?: boolean, isEdu?: boolean) => {
  if (isEdu) return isEnd ? '毕业时间' : '入学时间'
  return isEnd ? '离职时间' : '入职时间'
}

export function showExpDateYearMonthPicker(
  react_id: string,
  value: string,
  isEnd: boolean,
  showToNow: boolean,
  isEdu: boolean,
  callback: (month: string) => void,
  title?: string,
  limits?: Limits | null,
) {
  // Disabled limits keep the picker from opening at all. Empty limits or an empty title count as
  // missing, so the months then run from January 1970 to the present one.
  if (limits?.disabled) return
  track('begin')
  const options: PickerOptions = {
    mode: 'time',
    format: 'yyyy-MM',
    minValue: limits?.minValue || `${firstYear}-01`,
    maxValue: limits?.maxValue || dayjs().format('YYYY-MM'),
    value,
    title: title || usualTitle(isEnd, isEdu),
    showToNow,
  }
  // Hosts with showPickerEX get the full options. The older call below knows neither the limits
  // nor the title, so a caller that depends on them must check the month again.
  if (KeltoNative.showPickerEX) {
    const paramStr = toJson(options)
    track('nativeSupportPickerEX')
    track('call_native', { paramStr })
    showWheels(react_id, options, month => {
      track('res_data', { data: month, paramStr })
      if (month) callback(month)
    })
    return
  }
  track('showYearMonthPicker')
  hostAsked(KeltoNative.showYearMonthPicker, react_id, value, isEnd, showToNow, (error, month) => {
    if (!error && month) callback(month)
  })
}

/** The years of studies, from entry to graduation. Those who study now may choose an end to come for any entry. */
export function showExpDateRangePicker(
  start_date: string | null | undefined,
  end_date: string | null | undefined,
  bindExpToCard: boolean,
  studentInGuide: boolean,
  react_id: string,
  callback: (start: string, end: string) => void,
) {
  const thisYear = dayjs().year()
  const starts = yearsBetween(firstYear, thisYear)
  // Someone studying now gets ends from this year on, whatever the entry; others get ends from the
  // entry year. Both lists run to seven years ahead.
  const endsAfter = (start: number) => yearsBetween(bindExpToCard || studentInGuide ? thisYear : start, thisYear + 7)
  // A year outside the list falls back to the first place, since -1 would mean nothing to the
  // wheels.
  const place = (years: readonly number[], year: number) => Math.max(0, years.indexOf(year))
  const start = place(starts, yearOf(start_date))
  // The ends are those of the start that is shown.
  const end = place(endsAfter(starts[start] ?? firstYear), yearOf(end_date))

  // The value joins the two places. With 2024 as this year, an entry in 2015 stands at 45 and an
  // end in 2019 at 4 among the ends from 2015, giving 45-4. The second list is keyed by the label
  // of the entry year.
  const options: PickerOptions = {
    mode: 'selector',
    value: `${start}-${end}`,
    title: '时间段',
    subtitle: ['入学年份', '(预计)毕业年份'],
    data0: starts.map(yearLabel),
    data1: Object.fromEntries(starts.map(year => [yearLabel(year), endsAfter(year).map(yearLabel)])),
  }
  // Traces the places back: 45-4 becomes 2015-01 and 2019-01, the month being fixed to January. An
  // empty choice splits into a single part, so there is no second place and nothing is called.
  showWheels(react_id, options, choice => {
    const [first, second] = choice.split('-').map(Number)
    const from = first === undefined ? undefined : starts[first]
    const to = from === undefined || second === undefined ? undefined : endsAfter(from)[second]
    if (to !== undefined) callback(`${from}-01`, `${to}-01`)
  })
}

export function showYearRangePicker(
  react_id: string,
  title = '',
  minYear: number | undefined = firstYear,
  maxYear: number | undefined = dayjs().year(),
  selectedYear: number | undefined = dayjs().year(),
  callback: (year: number) => void,
) {
  // A first year later than the last is pulled down to it, which leaves a list of one year. The
  // years follow without gaps, so the first year plus the chosen place is the year.
  const years = yearsBetween(Math.min(minYear, maxYear), maxYear)
  showList(react_id, { title, labels: years.map(yearLabel), index: years.indexOf(selectedYear) }, place =>
    callback((years[0] ?? 0) + place),
  )
}

export function showOneDatePicker(
  value: string | null | undefined,
  minYear: number,
  maxYear: number | undefined = dayjs().year(),
  react_id: string,
  callback: (year: number) => void,
) {
  // An empty span opens nothing. Otherwise the wheel starts at the first year when there is no
  // value or its year is not listed.
  if (minYear > maxYear) return
  const years = yearsBetween(minYear, maxYear)
  const options: PickerOptions = {
    mode: 'selector',
    value: String(value ? Math.max(0, years.indexOf(yearOf(value))) : 0),
    title: '时间',
    subtitle: ['毕业年份'],
    data0: years.map(yearLabel),
  }
  showWheels(react_id, options, choice => {
    // The choice is a string, so the first place, 0 as text, still counts as chosen; only an empty
    // answer is passed over.
    const year = choice ? years[Number(choice)] : undefined
    if (year) callback(year)
  })
}

/** What is wrong with the dates of a job or of studies, or null. Studies may end in a year to come. */
export function checkExpTime(start_date?: string, end_date?: string, isEdu?: boolean) {
  const [start, end] = isEdu ? ['入学', '毕业'] : ['入职', '离职']
  if (!start_date) return `请选择${start}时间`
  if (!end_date) return `请选择${end}时间`
  if (isFutureMouth(start_date)) return `${start}时间不能大于当前时间`
  // Future studies need no comparison: the start was found not to be in the future just above, so
  // it cannot come after such an end.
  if (isFutureMouth(end_date)) return isEdu ? null : `${end}时间不能大于当前时间`
  return cmpTimes(start_date, end_date) === 1 ? `${start}开始时间不能大于${end}时间` : null
}

/** Where the wheels stand for a job without a start. */
export const getStartDateDefaultSel = () => dayjs().subtract(1, 'year').format('YYYY-MM')
