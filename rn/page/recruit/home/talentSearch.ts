/*
 * Takes a tap on the search bar, its button or a hot word to the search for talents. Each way
 * first asks `tab.guardRecruitSearch()` and stops there if it answers no, so neither a record nor
 * a page follows. After that the tap is recorded, and one of two pages opens: the search page,
 * which waits for input, or the results page, which searches at once. The tab is read at the
 * moment of the tap, so words that it has loaded since are taken into account.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import type { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import type { HotWord, SearchKeyword } from '@/page/recruit/home/recruiterTabRequests'

type Page = Pick<PageContextValue, 'react_id'>

const usualHint = '按职位/公司/行业等搜人才'

interface Chosen {
  keyword: Partial<SearchKeyword>
  text: string
  hint: string
}

/** Which of the rolling words was tapped. `place` counts from 1. */
export function chooseKeyword(tab: RecruiterTab, item: SearchKeyword | string = '', place?: number): Chosen {
  // Without the list, or with an empty one, the tapped item is ignored too: the search starts
  // blank with the usual hint.
  const { useKeywordList, searchBarKeyWordsData: words, newRecruitorStyle } = tab
  if (!useKeywordList || words.length === 0) return { keyword: {}, text: '', hint: usualHint }
  // Places run on past the end of the list and wrap around: with 3 words, place 4 gives (4 - 1) %
  // 3 = 0, the first word again. A single word is not looked up by place.
  const atPlace = place !== undefined && words.length > 1 ? words[(place - 1) % words.length] : undefined
  // A plain string has no fields of its own to record, so the word at its place supplies them. A
  // record is its own source for both.
  const [text, keyword] = typeof item === 'string' ? [item, atPlace] : [item.show_text ?? '', item]
  return { keyword: keyword ?? {}, text, hint: newRecruitorStyle || !text ? usualHint : text }
}

function openSearch(page: Page, { newRecruitorStyle }: RecruiterTab, { text, hint }: Chosen) {
  const address = `${AppConfig.node}jobs/search/talent_search${newRecruitorStyle ? '_v41' : ''}`
  // The chosen word travels as `query` and as the hint, while `search_keyword` stays empty.
  openSchemaThrottle(page, appendParams(address, { fr: 'tab3', query: text }), {
    show_search_title: true,
    search_keyword: '',
    search_hint: hint,
    search_focus: true,
  })
}

const openResults = (page: Page, query: string) =>
  openSchemaThrottle(
    page,
    appendParams(`${AppConfig.node}jobs/search/talent_result`, { fr: 'tab3', query, immed_search: true }),
    { show_search_title: true, search_keyword: query, search_hint: usualHint, search_focus: false },
  )

/** The ways from the search bar of the tab to talents. Each of them is closed to who may not search. */
export const talentSearch = (page: Page, tab: RecruiterTab) => {
  const searchBarClickCallback = (item?: SearchKeyword | string, place?: number) => {
    if (!tab.guardRecruitSearch()) return
    const chosen = chooseKeyword(tab, item, place)
    pingWithSeat('recuiter_searchbar_click', chosen.keyword)
    openSearch(page, tab, chosen)
  }
  return {
    searchBarClickCallback,
    onSearchBtnClick(item?: SearchKeyword | string, place?: number) {
      const { useKeywordList, searchBarKeyWordsData } = tab
      // Handed on before the guard is asked, since the callback asks it itself. Otherwise the
      // member would be asked twice for one tap.
      if (!useKeywordList || searchBarKeyWordsData.length === 0) return searchBarClickCallback(item, place)
      if (!tab.guardRecruitSearch()) return
      const { keyword, text } = chooseKeyword(tab, item, place)
      pingWithSeat('recuiter_searchbar_click', { ...keyword, type: 'btn' })
      openResults(page, text)
    },
    onHotwordsClick(word: HotWord) {
      if (!tab.guardRecruitSearch()) return
      const [fields, text = ''] = typeof word === 'string' ? [{ keyword: word }, word] : [word, word.show_text]
      pingWithSeat('recuiter_searchbar_hotwords_click', fields)
      openResults(page, text)
    },
  }
}
