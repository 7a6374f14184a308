import { uniqBy } from 'es-toolkit'
import { useCallback, useRef, useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { isSameId } from '@/core/util/isSameId'

interface Item {
  id?: number | string
}

interface ListState<Entry> {
  list: readonly Entry[]
  /** Whether more pages exist. */
  remain: unknown
  /** The next page to ask for. */
  page: number
  /** The first load. */
  page_loader: LoadStatus
  load_more_status?: LoadStatus
}

interface Page<Entry, Reply> {
  reply: Reply
  /** Nothing when the server has refused. */
  items?: readonly Entry[]
  remain?: unknown
}

/** For callers who name its state; `firstPage` and `ask` stay the same until another list is wanted. */
export function useLoadedList<Entry extends Item, Reply>(
  ask: (page: number) => Promise<Page<Entry, Reply>>,
  firstPage = 0,
) {
  const [state, setState] = useState<ListState<Entry>>({ list: [], remain: true, page: 0, page_loader: 'loading' })
  const starts = useRef(0)
  const lastPage = useRef(firstPage)
  const deleted = useRef<readonly Item['id'][]>([])

  const loadList = useCallback(
    async (page = firstPage) => {
      if (page === firstPage) starts.current += 1
      const start = starts.current
      const known = deleted.current.length
      const change = (next: (state: ListState<Entry>) => Partial<ListState<Entry>>) => {
        // A page that was asked for before the list began anew does not belong to it.
        if (start === starts.current) setState(state => ({ ...state, ...next(state) }))
      }
      const fail = () => change(() => ({ page_loader: 'success', load_more_status: 'error' }))

      change(() => ({ load_more_status: 'loading' }))
      const { reply, items, remain } = await ask(page).catch(error => {
        fail()
        throw error
      })
      if (start === starts.current) lastPage.current = page
      // What was deleted meanwhile is in this answer still, and the page after it has moved up.
      const gone = deleted.current.slice(known)
      const left = items?.filter(item => !gone.some(id => isSameId(item.id, id)))
      if (left)
        change(({ list }) => ({
          // After a deletion a page comes again.
          list: page === firstPage ? left : uniqBy([...list, ...left], ({ id }) => String(id)),
          remain,
          page: gone.length > 0 ? page : page + 1,
          page_loader: 'success',
          load_more_status: remain ? 'success' : 'empty',
        }))
      else fail()
      return reply
    },
    [ask, firstPage],
  )

  const deleteById = useCallback((id: Item['id']) => {
    deleted.current = [...deleted.current, id]
    setState(state => {
      const list = state.list.filter(item => !isSameId(item.id, id))
      // On the server the next page has moved up: what would be missed now ends the last one.
      return list.length === state.list.length ? state : { ...state, list, page: lastPage.current }
    })
  }, [])
  const setPageLoader = useCallback((page_loader: LoadStatus) => setState(state => ({ ...state, page_loader })), [])

  return { ...state, loadList, deleteById, setPageLoader }
}

export type LoadedList<Entry extends Item> = Omit<ReturnType<typeof useLoadedList<Entry, unknown>>, 'setPageLoader'>
