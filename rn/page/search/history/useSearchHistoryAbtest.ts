import { useGetVariables } from '@/core/variables/useGetVariables'

/** "1" for members who take words out of their history after a long press. Absent until it is known. */
export function useSearchHistoryAbtest() {
  const { data } = useGetVariables({ search_history_del_ab: '0' })
  return { search_history_abtest: data?.search_history_del_ab }
}
