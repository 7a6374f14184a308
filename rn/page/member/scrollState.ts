import { useEffect, useState } from 'react'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { forRun } from '@/core/storage/runMemory'

/** The lists of all pages share it. */
const scrolling = scriptEventOf<boolean>('member.list_scrolling')
const state = forRun(() => ({ end: undefined as ReturnType<typeof setTimeout> | undefined }))

/** So long after its last event a list stands still. */
const rest = 500

export function onScrollBeginDrag() {
  scrolling.send(true)
  // A list at its end may be dragged without a scroll event.
  onScroll()
}

export function onScroll() {
  clearTimeout(state().end)
  state().end = setTimeout(() => scrolling.send(false), rest)
}

/** For what makes room while a list is scrolled. It shows for the first time once a list has come to rest. */
export function useScroll() {
  const [is_show, changeIsShow] = useState(false)
  useEffect(() => scrolling.hear(isScrolling => changeIsShow(!isScrolling)), [])
  return { is_show, changeIsShow }
}
