/*
 * Searches for people within one company. The home view lists everybody by searching with an empty
 * word, the suggestions follow the typed text, and the results use the submitted word;
 * `useSearchSteps` decides which is shown. Both lists share one filter, built from the route and
 * the chosen part of the company. When an editor asks for a mention, the company itself is offered
 * as well.
 */
import { useMemo, useState } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { useGetVariables } from '@/core/variables/useGetVariables'
import { CompanyCard } from '@/page/company/CompanyCard'
import { sendBroadCastAndClose } from '@/page/company/sendBroadCastAndClose'
import { EmployeeList } from '@/page/search/page/EmployeeList'
import { getOnBackAndRenderSearchBtn } from '@/page/search/page/getOnBackAndRenderSearchBtn'
import { CompanyDirectionBanner } from '@/page/search/people/CompanyDirectionBanner'
import { SearchSuggestList } from '@/page/search/suggest/SearchSuggestList'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'

const route = record({
  webcid: text,
  company: text,
  /** "at_company": an editor asks for somebody to mention, or the company itself. */
  fr: text,
  /** Searched for while the field is empty. */
  placeholder: text,
  word_source: text,
  /** A part of the company, to begin with. */
  mjs: text,
  mjs_name: text,
  /** The same, for the records. */
  business: text,
  show_judged_user: number,
  is_from_member_sale: number,
})

const experiment = { KT_50562_contact_tab_search_box_btn_ab: '0' }

/** Looks for people within a company. Before there is a word, everybody who works there is shown. */
export default function EmployeeSearchPage() {
  const { react_id } = usePageContext()
  // `mjs` stays in `asked`, because the route gives only its first value and the state below takes
  // over.
  const { placeholder, word_source, mjs_name, business, ...asked } = useRoute(route)
  const { webcid, company, fr, show_judged_user, is_from_member_sale } = asked
  const isMention = fr === 'at_company'
  // Gives false unless somebody is to be mentioned, so only then is a delay for the focus handed
  // over.
  const steps = useSearchSteps({ focusAfter: isMention && 600 })
  useStatusBarStyle({ barLightStyle: !useTheme().isDark })
  const { bar, currentView, arrival, searchValue, word, handleSearchSubmit } = steps
  const { data: groups } = useGetVariables(experiment)
  const is_show_search_btn = String(groups?.KT_50562_contact_tab_search_box_btn_ab) === '1'
  const [suggestions] = useState(() => new SuggestionStore('contact'))

  // The banner can change the part, and the lists then follow through the filter. `mjs_name` still
  // comes from the route, and the banner goes once `mjs` is empty.
  const [mjs, setDirection] = useState(asked.mjs)
  // Keeps the same object while its values are the same, so a render caused by typing does not
  // hand the lists a new filter. The company's name travels in it as `cps`.
  const filter = useMemo(
    () => ({ webcid, cps: company, mjs, show_judged_user, is_from_member_sale }),
    [webcid, company, mjs, show_judged_user, is_from_member_sale],
  )
  // What both lists have in common; they differ only in the word.
  const employees = { filter, company, business }
  // The banner stands above the home view and the results but not above suggestions. The card for
  // mentioning the company needs three things: `fr` is "at_company", there is a `webcid`, and
  // results are shown. A tap on it broadcasts the company under this page's `react_id` and closes.
  // As in the bar for people, a default hint is shown but not submitted.
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...bar}
          {...getOnBackAndRenderSearchBtn({ ...steps, is_show_search_btn, placeholder, word_source })}
          placeholder={placeholder || '在该公司员工内搜索'}
          noValueSubmitPlaceholder={Boolean(placeholder)}
          showBack={is_show_search_btn || bar.showBack}
          showCancel={!is_show_search_btn && bar.showCancel}
        />
      }
    >
      {mjs && currentView !== 'sug' ? <CompanyDirectionBanner mjs_name={mjs_name} onChange={setDirection} /> : null}
      <TabPane isActive={currentView === 'home'} arrival={arrival}>
        <EmployeeList {...employees} word="" />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <SearchSuggestList sugStore={suggestions} searchValue={searchValue} onSugSearch={handleSearchSubmit} />
      </TabPane>
      <TabPane isActive={currentView === 'result'} arrival={arrival}>
        <EmployeeList {...employees} word={word} />
      </TabPane>
      {isMention && webcid && currentView === 'result' ? (
        <CompanyCard
          company={{ webcid, name: company }}
          bottomText="提到这家公司"
          clickCompanyCallback={() => sendBroadCastAndClose({ item: { webcid, name: company }, react_id })}
        />
      ) : null}
    </Page>
  )
}
