import type { Json } from '@/core/host/Json'

/** Up to three columns. A column after the first has its entries by the texts chosen before it. */
export interface SelectorOptions {
  mode: 'selector'
  title?: string
  /** A heading for each column. */
  subtitle?: string[]
  /** The places chosen at first, such as "0-2". */
  value?: string
  data0: string[]
  data1?: Record<string, string[]>
  data2?: Record<string, Record<string, string[]>>
}

export interface TimeOptions {
  mode: 'time'
  title?: string
  format: 'yyyy-MM' | 'yyyy-MM-dd'
  value?: string
  minValue?: string
  maxValue?: string
  /** Offers "至今" after the last date. */
  showToNow?: boolean
}

/** A province and a city, as "浙江-杭州". */
interface RegionOptions {
  mode: 'region'
  title?: string
  value?: string
}

interface PickerButtons {
  confirm?: string
  cancel?: string
  /** Whether the choice can be taken back; the answer is then "cmd_clear". */
  clearable?: boolean
  clearText?: string
}

export type PickerOptions = (SelectorOptions | TimeOptions | RegionOptions) & PickerButtons

/** Older methods answer with an error, if any, and the choice. */
type Choice<T> = (error: unknown, choice?: T) => void

export interface Suggestion {
  title: string
  cid?: number
}

export interface PickerMethods {
  /** Answers the chosen places as "1" or "1-0", the chosen date or region, or an empty text. */
  showPickerEX: (react_id: string, options: Json<PickerOptions>, answer: (choice: string) => void) => void
  showPicker: (react_id: string, labels: string[], index: number, answer: Choice<number>) => void
  showYearMonthPicker: (
    react_id: string,
    value: string,
    isEnd: boolean,
    showToNow: boolean,
    answer: Choice<string>,
  ) => void
  showLocationPicker: (
    react_id: string,
    province: string,
    city: string,
    answer: (place: Json<{ province: string; city: string }>) => void,
  ) => void
  /** The kind is 8 for companies, 100 for government units. */
  showCompanySug: (
    react_id: string,
    keyword: string,
    kind: 8 | 100,
    flag: boolean,
    from: string,
    answer: Choice<Suggestion>,
  ) => void
  /** The kind is 7 for positions, 11 for the departments of a school. */
  showTitleSug: (
    react_id: string,
    keyword: string,
    kind: 7 | 11,
    schoolId: number,
    schoolName: string | null,
    flag: boolean,
    from: string,
    answer: Choice<Suggestion>,
  ) => void
}

/** The feed module's part: somebody to mention. An empty text when nobody was chosen. */
export interface FeedPickerMethods {
  showAtSelector: (react_id: string, answer: (person: Json<{ name: string; ktid: string }>) => void) => void
  showAtSelectorV2: (
    react_id: string,
    isFeed: boolean,
    answer: (person: Json<{ name: string; ktid: string; id: string; type: string }>) => void,
  ) => void
}
