/*
 * Joins a search bar to a list of companies: `useWordSearch` keeps the state of the bar and the
 * word, and the word it settles on is handed to the list.
 */
import { SearchBar } from '@/components/bar/SearchBar'
import { Page } from '@/components/page/Page'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'
import { useWordSearch } from '@/page/search/page/useWordSearch'
import { WordSearchViews } from '@/page/search/page/WordSearchViews'

/** The hint may be searched for as it stands. */
const route = record({ placeholder: text })

/** Looks for companies. */
export default function CompanySearchPage() {
  // Only a hint from the route may be submitted from an empty field. The default "找公司" is merely
  // shown, since `noValueSubmitPlaceholder` is then false.
  const { placeholder } = useRoute(route)
  const page = useWordSearch('company_account')
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...page.bar}
          placeholder={placeholder || '找公司'}
          noValueSubmitPlaceholder={Boolean(placeholder)}
        />
      }
    >
      <WordSearchViews page={page}>
        <SearchResultListPage ptype="company_account" searchValue={page.word} />
      </WordSearchViews>
    </Page>
  )
}
