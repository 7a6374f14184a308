import { useEffect, useRef, useState } from 'react'
import type { EmojiCode } from '@/core/util/emoji'
import {
  chooseQuickEmojis,
  getQuickEmojisCache,
  quickEmojiOf,
  saveQuickEmojisCache,
} from '@/page/content/comment/input/quickEmojis'

/** The emoji beside the keyboard. Those that are used now stand there from the next time on, not under the finger. */
export function useQuickEmojis() {
  const [shown, setShown] = useState(() => chooseQuickEmojis([]))
  const used = useRef<readonly EmojiCode[]>([])

  useEffect(() => {
    getQuickEmojisCache().then(names => {
      const known = chooseQuickEmojis(names)
      used.current = [...used.current, ...known]
      setShown(known)
    })
  }, [])

  const noteUse = (code: EmojiCode) => {
    used.current = chooseQuickEmojis([code, ...used.current])
    saveQuickEmojisCache(used.current)
  }
  return { quickEmojis: shown.map(quickEmojiOf), noteUse }
}
