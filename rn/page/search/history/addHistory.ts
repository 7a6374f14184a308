import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

interface SearchedWord {
  query: string
  ptype?: string
  frm_tab?: string
}

/** Puts a word at the head of the history. Called once the search has started; nobody waits for it. */
export const addHistory = (word: SearchedWord) =>
  sendRequest({ ...searchPaths.homepage, params: { otype: 'add_history', ...word } })
