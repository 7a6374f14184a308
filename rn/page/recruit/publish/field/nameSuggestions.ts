import { useCallback, useState } from 'react'
import { useSuggestions } from '@/components/input/useSuggestions'
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, idIfAny, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const suggestion = record({ text: filledText, avatar: text, cid: idIfAny }, 'text')
/** A name that the server knows; a company with its logo. */
export interface NameSuggestion extends Shaped<typeof suggestion> {}

const found = readAs(record({ suggestions: listOf(suggestion) }))

/** What the server suggests for a typed name. They are shown from a change until one is chosen, or the typing is done. */
export function useNameSuggestions(path: string, query: object = {}) {
  const { auth_info } = usePageContext()
  const [showSug, setShowSug] = useState(false)
  const { list: sugList, type } = useSuggestions(async (chars): Promise<readonly NameSuggestion[]> => {
    if (!chars) return []
    const reply = await kel_get(path, { ...auth_info, ...query, chars, fr: 'publishJob' }, AppConfig.node)
    const { suggestions = [] } = found(reply)
    // Those for fewer letters stay, as after a failure.
    if (suggestions.length === 0) throw new Error('Nothing is known by that name')
    return suggestions
  })
  const getSug = (typed: string) => {
    setShowSug(true)
    type(typed.trim())
  }
  const hideSug = useCallback(() => setShowSug(false), [])
  return { sugList, showSug: showSug && sugList.length > 0, getSug, hideSug }
}
