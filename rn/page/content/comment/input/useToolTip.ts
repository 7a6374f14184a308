/*
 * Finds the place of a note above a toolbar button. The caller attaches both refs to its views and
 * can call measure again after a layout; a change of isWanted measures too. Both frames are read
 * in window coordinates, and toolTipPosition turns them into the place that is kept as state.
 */
import { isEqual } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type Frame, toolTipPosition } from '@/page/content/comment/input/toolTipPosition'

/**
 * A view that is not mounted resolves to undefined; otherwise the Promise.all in measure would
 * wait forever.
 */
const frameOf = (view: View | null) =>
  new Promise<Frame | undefined>(resolve =>
    view ? view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })) : resolve(undefined),
  )
const nextFrame = () => new Promise(requestAnimationFrame)

/** The place of the note above a toolbar's button, once both stand still. */
export function useToolTip(isWanted: boolean, isNewStyle: boolean) {
  const toolbar = useRef<View>(null)
  const button = useRef<View>(null)
  const [place, setPlace] = useState<ReturnType<typeof toolTipPosition>>()

  const measure = async () => {
    if (!isWanted) return
    await nextFrame()
    await nextFrame()
    const [around, inside] = await Promise.all([frameOf(toolbar.current), frameOf(button.current)])
    const next = around && inside && toolTipPosition(around, inside, isNewStyle)
    // Keeping the old object for an equal place lets React skip the render, so repeated measuring
    // causes no needless updates.
    setPlace(last => (isEqual(last, next) ? last : next))
  }
  const measureAnew = useEffectEvent(measure)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the note may be wanted after the layout
  useEffect(() => void measureAnew(), [isWanted])

  return { toolbar, button, place: isWanted ? place : undefined, measure }
}
