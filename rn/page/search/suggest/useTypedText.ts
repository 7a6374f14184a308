import { use, useEffect } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'
import type { SuggestionStore } from '@/page/search/suggest/SuggestionStore'

const pause = 300

/** Asks for suggestions once the typing pauses. Those of a cleared text go at once; a hidden list asks for nothing. */
export function useTypedText(store: SuggestionStore, text: string) {
  const { isHidden } = use(PageStateContext)
  useEffect(() => {
    if (isHidden) return
    const ask = () => {
      store.textChanged(text)
      void store.loadData()
    }
    if (!text.trim()) return ask()
    const timer = setTimeout(ask, pause)
    return () => clearTimeout(timer)
  }, [store, text, isHidden])
}
