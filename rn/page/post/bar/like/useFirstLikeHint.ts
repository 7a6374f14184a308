import { useEffect, useRef, useState } from 'react'
import { getJson, saveJson } from '@/core/storage/hostStorage'
import { forRun } from '@/core/storage/runMemory'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { FirstLikeHintRegistry } from '@/page/post/bar/like/FirstLikeHintRegistry'

const key = 'first_like_hint_shown'

/** What the host remembers, asked once a run. Until it has answered, no hint shows. */
const memory = forRun(() => {
  const stored = { hasShown: true }
  getJson<boolean>(key).then(hasShown => {
    stored.hasShown = FirstLikeHintRegistry.syncFirstLikeHintShown(key, hasShown === true)
  })
  return stored
})

interface Hint {
  isOffered: boolean
  /** A press on this button has just led to a like. */
  isLikedHere: boolean
  onVisible?: (isVisible: boolean) => void
}

/** The hint that a like button may show, once, at the first like of all. */
export function useFirstLikeHint({ isOffered, isLikedHere, onVisible }: Hint) {
  const [isVisible, setVisible] = useState(false)
  const isClaimed = useRef(false)

  useEffect(() => {
    if (isOffered) memory()
  }, [isOffered])

  const show = useEffectEvent(() => {
    if (!isClaimed.current || FirstLikeHintRegistry.hasFirstLikeHintShown(key, memory().hasShown)) return
    isClaimed.current = false
    FirstLikeHintRegistry.markFirstLikeHintShown(key)
    saveJson(key, true)
    setVisible(true)
    onVisible?.(true)
  })
  useEffect(() => {
    if (isLikedHere) show()
  }, [isLikedHere])

  return {
    isVisible,
    /** For a tap that likes: answers whether it will bring the hint up. */
    claim() {
      isClaimed.current = isOffered && FirstLikeHintRegistry.reserveFirstLikeHint(key, memory().hasShown)
      return isClaimed.current
    },
    hide() {
      setVisible(false)
      onVisible?.(false)
    },
  }
}
