/*
 * Holds the choices for filtering and sorting content as lists of label and value, with the
 * defaults they begin from. The labels are shown, the values go into queries.
 */
import type { Option } from '@/components/choice/RadioOptionGroup'

export const DEFAULT_FILTER = { sortby: 'default', content_type: 'all' }

/**
 * Turns { 时间排序: 'time' } into [{ label: '时间排序', value: 'time' }]. Options keep the written order,
 * except that a label of digits alone would move to the front.
 */
const options = (values: Record<string, string>): Option[] =>
  Object.entries(values).map(([label, value]) => ({ label, value }))

export const SORT_OPTIONS = options({ 综合排序: 'default', 时间排序: 'time', 热门排序: 'heat' })

export const PUBLISH_TIME_OPTIONS = options({
  全部: 'all',
  '1天内': '1day',
  '1周内': '1week',
  一月内: '1month',
  半年内: '6month',
  '1年内': '1year',
})

const kinds = {
  全部: 'all',
  岗谈: 'gossip',
  同事圈: 'company_circle',
  实时: 'rt',
  话题: 'global_topic',
  实名: 'feed',
}
export const CONTENT_OPTIONS = options({ ...kinds, 专栏: 'column' })
/** Where companies are rated. */
export const CONTENT_OPTIONS_EXP = options({ ...kinds, 企业点评: 'company_review', 专栏: 'column' })

/** What the records call each type of content. */
export const PING_OBJECTS: Partial<Record<string, string>> = {
  gossip: 'gossip',
  company_circle: 'company_circle',
  rt: 'realtime',
  global_topic: 'topic',
  feed: 'dynamic',
  company_review: 'company_comment',
  column: 'special_column',
}
