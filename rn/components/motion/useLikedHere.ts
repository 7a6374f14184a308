import { useRef, useState } from 'react'

/**
 * Whether the like was just given by a press on this button: one that was there before, or that came from another page,
 * is shown without ado. Known in the same drawing that shows the like.
 */
export function useLikedHere(isLiked: boolean, onPress?: () => void) {
  const wantsLike = useRef(false)
  const [shown, setShown] = useState({ isLiked, isHere: false })
  if (shown.isLiked !== isLiked) setShown({ isLiked, isHere: isLiked && wantsLike.current })

  const press = () => {
    wantsLike.current = !isLiked
    onPress?.()
  }
  return { isLikedHere: shown.isHere, press }
}
