/*
 * Holds what is shown in the alumni circle: the schools, the tabs and which of each is selected.
 * Components read it through small hooks over one context and change it through actions sent over
 * a second one. The reducer keeps each selection within its list, so a choice can only take effect
 * after a config action has brought the lists.
 */
import { createContext, type Dispatch, use, useCallback, useMemo } from 'react'
import type { AlumniCircleHeader, AlumniSchool, AlumniTab } from '@/page/content/circle/alumni/alumniApi'

export interface AlumniCircleState {
  /**
   * A config action stores an empty list where the reply has none, so undefined here and in `tabs`
   * means that no config was applied yet.
   */
  schools?: readonly AlumniSchool[]
  /** The school whose circle is shown. */
  selectWebcid: string
  tabs?: readonly AlumniTab[]
  selectTabId: string
  /** The schools and the tabs are known. */
  tabLoaded: boolean
}

type AlumniCircleAction =
  { type: 'selectSchool' | 'selectTab'; payload: string } | { type: 'config'; payload: AlumniCircleHeader }

/** The tab where alumni write. */
export const talkTab = 'alumni_talk'
/** The tab where they are found. */
export const peopleTab = 'alumni_work'

/** What was chosen, while it is there. */
const kept = (chosen: string, offered: readonly string[]) => (offered.includes(chosen) ? chosen : (offered[0] ?? ''))

export function alumniReducer(state: AlumniCircleState, action: AlumniCircleAction): AlumniCircleState {
  const { schools = [], tabs = [] } = state
  switch (action.type) {
    case 'selectSchool':
      // An unknown webcid returns the same state object, so React sees no change and the readers
      // of the context are not rendered again.
      return schools.some(({ webcid }) => webcid === action.payload)
        ? { ...state, selectWebcid: action.payload }
        : state
    case 'selectTab':
      return tabs.some(({ id }) => id === action.payload) ? { ...state, selectTabId: action.payload } : state
    case 'config': {
      const { entrance_list = [], tab_list = [] } = action.payload
      const webcids = entrance_list.map(({ webcid }) => webcid)
      const ids = tab_list.map(({ id }) => id)
      // A reload keeps the member's choice if it is still offered: with "302" selected, the
      // webcids "301" and "302" leave it, "301" alone moves it to "301", and an empty list gives
      // the empty text. `tabLoaded` becomes true even when both lists are empty.
      return {
        ...{ schools: entrance_list, selectWebcid: kept(state.selectWebcid, webcids) },
        ...{ tabs: tab_list, selectTabId: kept(state.selectTabId, ids), tabLoaded: true },
      }
    }
  }
}

export const AlumniCircleStateContext = createContext<AlumniCircleState>({
  ...{ selectWebcid: '', selectTabId: '', tabLoaded: false },
})
/**
 * Without a provider there is no dispatch and `useDispatch` throws, while the state hooks fall
 * back to the unloaded default above.
 */
export const AlumniCircleDispatchContext = createContext<Dispatch<AlumniCircleAction> | undefined>(undefined)

export function useDispatch() {
  const dispatch = use(AlumniCircleDispatchContext)
  if (!dispatch) throw new Error('useDispatch fatal error')
  return dispatch
}

export const useSchools = () => use(AlumniCircleStateContext).schools
export const useSelectWebcid = () => use(AlumniCircleStateContext).selectWebcid
export const useTabs = () => use(AlumniCircleStateContext).tabs
export const useSelectedTabId = () => use(AlumniCircleStateContext).selectTabId
export const useTabLoaded = () => use(AlumniCircleStateContext).tabLoaded

export function useSelectSchool() {
  const { schools, selectWebcid } = use(AlumniCircleStateContext)
  return useMemo(() => schools?.find(({ webcid }) => webcid === selectWebcid), [schools, selectWebcid])
}

export const useSelectSchoolId = () => useSelectSchool()?.sid

export function useSelectSchoolFun() {
  const dispatch = useDispatch()
  return (webcid: string) => dispatch({ type: 'selectSchool', payload: webcid })
}

function useNeighbour(step: number) {
  const schools = useSchools() ?? []
  return (of: string) => {
    const place = schools.findIndex(({ webcid }) => webcid === of)
    // An unknown school has place -1, which with step 1 would wrongly give the first school. Past
    // either end the index finds nothing, so there is no wrapping around.
    return place < 0 ? undefined : schools[place + step]
  }
}

export const useGetNextSchool = () => useNeighbour(1)
export const useGetPrevSchool = () => useNeighbour(-1)

export function useSelectTab() {
  const { tabs, selectTabId } = use(AlumniCircleStateContext)
  return useMemo(() => tabs?.find(({ id }) => id === selectTabId), [tabs, selectTabId])
}

export function useSelectTabFun(id: string) {
  const dispatch = useDispatch()
  return useCallback(() => dispatch({ type: 'selectTab', payload: id }), [id, dispatch])
}
