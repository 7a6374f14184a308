import { useGetVariables } from '@/core/variables/useGetVariables'

const defaults = { search_unlock_price_ab: '0' }

/** Whether the packs of that right have the prices of the experiment. */
export function useSearchUnlockPriceExperiment(equity_type?: string) {
  const { data } = useGetVariables(defaults)
  return equity_type === 'search_unlock' && data !== undefined && String(data.search_unlock_price_ab) !== '0'
}
