import { useRef } from 'react'
import type { fetchContactSearchPage } from '@/page/search/people/fetchContactSearchPage'

type Said = Awaited<ReturnType<typeof fetchContactSearchPage>>[0]['extra']

/**
 * What the answers for a word have said beside their people. It stays while that word is asked for anew with another
 * filter; tags come with the first page alone.
 */
export function useSaid(keyword: string, extra?: Said): Said | undefined {
  const known = useRef<{ keyword: string; said?: Said }>({ keyword })
  const before = known.current.keyword === keyword ? known.current.said : undefined
  const said = extra ?? before
  const search_tags = extra?.search_tags.length ? extra.search_tags : before?.search_tags
  known.current = { keyword, said: said && { ...said, search_tags: search_tags ?? [] } }
  return known.current.said
}
