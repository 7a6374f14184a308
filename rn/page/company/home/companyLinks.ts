/*
 * Leads from a company to its staff search, to its followers and to a ranking. Each function
 * records the tap through ping first and then navigates: the staff search is a screen of the app,
 * the other two are web pages. The two lists look the company up by the name that nameOf picks.
 */
import { deployment } from '@/core/config/deployment'
import { type Opener, openSchema, openWebPage } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { appendParams } from '@/core/util/urls'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import type { CompanyPing } from '@/page/company/data/CompanyPing'

interface From {
  page: Opener
  ping: CompanyPing
  webcid?: string
  company: CompanyCardRecord
}

interface Flags {
  show_judged_user?: number
  is_from_member_sale?: number
}

/**
 * An empty stdname counts as missing, so name takes its place.
 */
const nameOf = ({ stdname, name }: CompanyCardRecord) => stdname || name

/** The members who work there. */
export function openColleagues(
  { page, ping, webcid, company }: From,
  { show_judged_user, is_from_member_sale }: Flags,
) {
  ping('company_index.company_info.kel_user_count.click', { webcid })
  const search = { forcomp: 1, webcid, company: nameOf(company), fr: 'contact_company' }
  openSchema(page, screenRoute('SearchStaffList', { ...search, show_judged_user, is_from_member_sale }))
}

/** Those who follow it. */
export function openFollowers({ ping, webcid, company }: From) {
  ping('company_index.company_info.follower.click')
  // Used twice: as a parameter of the address and as the title handed to openWebPage.
  const title = '所有粉丝'
  const list = { forcomp: '1', highlight: 'false', match_frm: 'enterprise_fans', title }
  const address = `${deployment.public_web}company/contacts`
  openWebPage(appendParams(address, { webcid, company: nameOf(company), ...list }), title, false)
}

/** The ranking on which it stands. */
export function openRanking({ ping }: Pick<From, 'ping'>, target?: string) {
  // Leaving before the ping keeps the record free of taps that open nothing.
  if (!target) return
  ping('company_index.company_info.rank_list.click')
  openWebPage(appendParams(target, { fr: 'company_middle', from: 'company_middle' }), '优企榜', false)
}
