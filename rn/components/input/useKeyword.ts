import { useState } from 'react'
import { useDebounceFn } from '@/core/util/useDebounceFn'

/**
 * What is typed into a search field, and the keyword that a list is asked for: it follows once the typing pauses, and at
 * once when all is cleared.
 *
 *     const { text, type, keyword } = useKeyword()
 *     const people = usePagedList({ fetcher: findPeople, filter: { keyword } })
 *     … <SearchField value={text} onChangeText={type} />
 */
export function useKeyword() {
  const [text, setText] = useState('')
  const [keyword, setKeyword] = useState('')
  const search = useDebounceFn(setKeyword)

  const type = (next: string) => {
    setText(next)
    if (next) return search.run(next.trim())
    search.cancel()
    setKeyword('')
  }
  return { text, type, keyword }
}
