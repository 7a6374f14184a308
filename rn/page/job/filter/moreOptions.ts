import { mapValues } from 'es-toolkit'

/** What members may ask of a job and its company, with the server's codes. */
export const moreOptionsQueryParamsMap = {
  degree: { 专科: 0, 本科: 1, 硕士: 2, 博士: 3, MBA: 4, 不限: 255 },
  work_time: { 应届生: 1, '1年以内': 2, '1-3年': 3, '3-5年': 4, '5-10年': 5, '10年以上': 6 },
  finances: {
    未融资: 1,
    天使轮: 2,
    A轮: 3,
    B轮: 4,
    C轮: 5,
    D轮及以上: 6,
    已上市: 7,
    不需要融资: 8,
  },
  company_scales: {
    '0-20人': 1,
    '20-99人': 2,
    '100-499人': 3,
    '500-999人': 4,
    '1000-9999人': 5,
    '10000人以上': 6,
  },
  /** Who has put it up. */
  headhunter_state: { 非猎头: 1, 全部: 3 },
  /** When its recruiter was last here. */
  active: { 全部: -1, '24小时活跃': 1, '3日活跃': 2, 本周活跃: 3, 本月活跃: 4 },
} satisfies Record<string, Record<string, number>>

export type MoreOptionKind = keyof typeof moreOptionsQueryParamsMap

const codesOf: Record<MoreOptionKind, Record<string, number>> = moreOptionsQueryParamsMap

/** The same the other way: the words of a code. */
export const moreOptionsQueryParamsMapReverse: Record<MoreOptionKind, Record<string, string | undefined>> = mapValues(
  codesOf,
  codes => Object.fromEntries(Object.entries(codes).map(([label, code]) => [String(code), label])),
)

/** The codes of what was chosen, as the server takes them. */
export const codesText = (kind: MoreOptionKind, labels: readonly string[]) =>
  labels.map(label => codesOf[kind][label] ?? '').join(',')
