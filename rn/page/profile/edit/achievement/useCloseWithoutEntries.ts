import { useRef } from 'react'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'

type Entries = readonly { id?: number | string }[]

/** Closes a list, and says why, when the entry that is deleted is its last. */
export function useCloseWithoutEntries(reason: string) {
  const { react_id } = usePageContext()
  // News may come twice.
  const isClosing = useRef(false)
  return (entries: Entries, deleted: number | string) => {
    if (isClosing.current || entries.length === 0 || !entries.every(({ id }) => isSameId(id, deleted))) return
    isClosing.current = true
    goBack(react_id, 1000, reason)
  }
}
