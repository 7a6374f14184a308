/*
 * Joins one search state, made for 'job', to a bar above and to the views below. Text sent from
 * the bar and words picked underneath end in `search`, and `word` decides which list of jobs is
 * mounted.
 */
import { Keyboard } from 'react-native'
import { SearchBar } from '@/components/bar/SearchBar'
import { useClosePage } from '@/components/bar/useClosePage'
import { Page } from '@/components/page/Page'
import { JobResultList } from '@/page/search/page/JobResultList'
import { SearchButton } from '@/page/search/page/SearchButton'
import { useWordSearch } from '@/page/search/page/useWordSearch'
import { WordSearchViews } from '@/page/search/page/WordSearchViews'

/** Looks for jobs. */
export default function JobSearchPage() {
  const page = useWordSearch('job')
  const close = useClosePage()
  const { searchValue, word, search } = page
  const submit = () => {
    // The text is trimmed on its way out, so ' 产品 ' is searched for as '产品'. Blank text does not
    // get here, as the button is disabled for it.
    Keyboard.dismiss()
    search(searchValue.trim())
  }
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...page.bar}
          placeholder="搜职位/搜公司"
          showBack
          onBack={close}
          showCancel={false}
          renderSearchBtn={() => <SearchButton word={searchValue} onPress={submit} />}
        />
      }
    >
      <WordSearchViews page={page}>
        <JobResultList key={word} word={word} />
      </WordSearchViews>
    </Page>
  )
}
