import type { ReactNode } from 'react'
import type { useSearchSteps } from '@/components/hook/useSearchSteps'
import { ping_by_key } from '@/core/tracking/ping'
import { SearchBtn } from '@/page/search/page/SearchBtn'

type Steps = Pick<
  ReturnType<typeof useSearchSteps>,
  'searchValue' | 'searchBarBtnStatus' | 'handleSearchBack' | 'handleSearchCancel'
>

interface SmallSearchPage extends Steps {
  /** An experiment: a button at the end of the bar. The arrow then does what 取消 does elsewhere. */
  is_show_search_btn: boolean
  /** What an empty field is searched for, and where that word came from. */
  placeholder?: string
  word_source?: string
  handleSearchSubmit: (word: string) => void
}

interface BarEnds {
  onBack: () => void
  renderSearchBtn: () => ReactNode
}

/** What stands at both ends of the bar of a small search page. */
export function getOnBackAndRenderSearchBtn({ is_show_search_btn, ...page }: SmallSearchPage): BarEnds {
  const { searchBarBtnStatus: type, handleSearchBack, handleSearchCancel } = page
  if (!is_show_search_btn) return { onBack: handleSearchBack, renderSearchBtn: () => null }

  const { searchValue, placeholder, word_source, handleSearchSubmit } = page
  return {
    onBack() {
      ping_by_key('contact_search_btn_click', { action: 1, type })
      if (type === 'cancel') handleSearchCancel()
      else handleSearchBack()
    },
    renderSearchBtn: () => (
      <SearchBtn text={searchValue} hint={placeholder} word_source={word_source} onSearch={handleSearchSubmit} />
    ),
  }
}
