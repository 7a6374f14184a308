import { createGlobalState } from '@/core/store/createGlobalState'

/** The part of a history whose entries can be taken out now. */
export type HistoryPart = '' | 'words' | 'people'

const useActivity = createGlobalState<HistoryPart>('')

/** All pages share it: only one part at a time shows its marks. */
export function useActivityDelete() {
  const [activity, changeActivity] = useActivity()
  return { activity, changeActivity }
}
