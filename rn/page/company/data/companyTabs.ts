import { uniqBy } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'

/** What a tab shows. The server may name others: they are empty. */
export type CompanyTabKey = 'company_intro' | 'job' | 'company_feed' | 'enterprise_feed' | 'feed' | 'review' | 'asking'

const companyTab = record({ id: text, name: text, key: text, row_show: flag }, 'key')

export interface CompanyTab extends Shaped<typeof companyTab> {}

export const companyTabs = listOf(companyTab)

const tab = (id: string, name: string, key: CompanyTabKey): CompanyTab => ({ id, name, key, row_show: 1 })

/** Until the server has told others, and where it tells none. */
export const defaultTabs: readonly CompanyTab[] = [
  tab('1', '简介', 'company_intro'),
  tab('2', '职位', 'job'),
  tab('3', '动态', 'company_feed'),
  tab('6', '点评', 'review'),
  tab('5', '问答', 'asking'),
]

/** The tabs of the server as the page shows them: each content once. */
export const formatTab = (tabs: readonly CompanyTab[]) =>
  tabs.length > 0 ? uniqBy(tabs, ({ key }) => key).map(tab => ({ row_show: 1, ...tab })) : defaultTabs

interface Asked {
  tab?: string
  default_tab?: string
}

/** The tab that a route asks for, if it is there. */
export function getDefaultItem(tabs: readonly CompanyTab[], { tab, default_tab }: Asked) {
  // Selected reviews of a search lead to all of them, whatever else their route says.
  if (isSameId(tab, 6)) return tabs.find(({ key }) => key === 'review')
  const find = (wanted?: string) => tabs.find(({ id }) => isSameId(id, wanted))
  return find(default_tab) ?? find(tab)
}
