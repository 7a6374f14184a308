import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/post/actions/serverPaths'

const stat = record({ name: text, count: number }, 'name')

const helpTheme = record({
  /** Names the list. */
  page_tab: text,
  title: text,
  intro: text,
  /** Of the page and its list. */
  bg_color: text,
  rules: listOf(text),
  stats: listOf(stat),
  /** "1" keeps the numbers in sight while the page scrolls. */
  rank_bar: text,
  /** Where members ask a question. Without it, nobody can. */
  btn_url: text,
})

/** What stands around the posts of a theme. */
export interface HelpTheme extends Shaped<typeof helpTheme> {}
export interface HelpStat extends Shaped<typeof stat> {}

export const getThemePageApi = (params: { mid?: string }) =>
  kel_get(serverPaths.themePage, params).then(readAs(record({ data: helpTheme })))
