/*
 * Builds the handlers for taps on one company in the search results, all closed over the same
 * page, company and search id. openPage and openTab both go through openHome, which logs, opens
 * the node page and records the click, while the ranking and the reviews open as web pages. follow
 * waits for the server before it tells anyone, and a new follow ends in openPage.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { isKeptFromToast } from '@/core/message/keepFromToast'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openWebPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { kt_get } from '@/core/request/kt_get'
import { err_to_msg } from '@/core/request/RequestError'
import { ping_by_key } from '@/core/tracking/ping'
import { logSchema, logV2 } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import type { CompanyShortcut } from '@/page/company/companyShortcuts'
import { tellCompanyFollowed } from '@/page/network/followCompany'
import type { CompanyResult } from '@/page/search/request/searchRecords'

/** What taps on a company that was found do. */
export function companyActions(page: PageContextValue, company: CompanyResult, sid?: string) {
  const { webcid, web_title: title, config } = company

  const recordClick = () => ping_by_key('search_result_company_click', { sid, itemid: webcid, type: 'company_account' })
  const openHome = (query: object) => {
    logSchema(page, config?.click_pings)
    openNodePage('bizjobs/company', query, { title })
    recordClick()
  }
  const openPage = () => {
    if (!webcid) return
    logV2(page, 'search_sug_company', { action: 'click', webcid })
    openHome({ fr: 'search_jump_company_rn', webcid })
  }

  return {
    openPage,

    // Without a shortcut both numbers are 0; one with id 4 and default_tab 1 gives
    // tab=4&default_tab=1.
    openTab({ id = 0, default_tab = 0 }: CompanyShortcut = {}) {
      if (webcid) openHome({ fr: 'search_jump_company_tab_rn', webcid, tab: id, default_tab })
    },

    /** Answers the state that holds then. Whoever follows wants to see more of it. */
    async follow(isFollowed: boolean) {
      if (!webcid) return
      // The argument is the state before the tap, so the status asked for is its opposite: true
      // sends 0, false sends 1.
      const status = isFollowed ? 0 : 1
      logV2(page, 'search_sug_company', { action: 'follow', webcid })
      try {
        const asked = { webcid, status, source_type: 88 }
        const { result } = await kt_get('sdk/company/getCompanyAttentionService', asked, AppConfig.node)
        // Every way out but the last answers undefined, so a caller can tell "nothing changed"
        // from status 0, which means no longer followed.
        if (result !== 'ok') return
      } catch (error) {
        if (!isKeptFromToast(err_to_msg(error))) toast('关注失败，请稍后重试')
        return
      }
      tellCompanyFollowed({ webcid, status })
      if (status) openPage()
      return status
    },

    openRanking() {
      const address = appendParams(company.brand_target ?? '', { from: 'search_result_page_company' })
      openWebPage(address, '优企榜', false)
    },

    /** The tab of reviews on its page. */
    openReviews() {
      logV2(page, 'result_jump_company_select_tab', { tab: 'select' })
      // Links from the server win over built ones. With neither of them, webcid 302 leads to
      // webcid=302&tab=6&fr=big_search, and default_tab=1 is added in every case.
      const link = company.target || appendParams(`${AppConfig.node}bizjobs/company`, { webcid })
      const reviews = company.select_content?.target || appendParams(link, { tab: 6, fr: 'big_search' })
      openWebPage(appendParams(reviews, { default_tab: 1 }))
      recordClick()
    },
  }
}
