import useSWR from 'swr'
import { freshFor } from '@/core/variables/getVariableCached'
import { getVariables, type VariableDefaults } from '@/core/variables/getVariables'

interface Options {
  /** Nothing is fetched while it says no. */
  preCheckFn?: () => boolean
  /** Anything else is sent along. */
  [field: string]: unknown
}

/** The variables as `data`, which is absent until they come. Whoever asks for the same names shares them. */
export function useGetVariables<Defaults extends VariableDefaults>(
  defaults: Defaults,
  { preCheckFn = () => true, ...extra }: Options = {},
  timeLimit = 15_000,
) {
  const key = preCheckFn() ? `use_get_variables_${Object.keys(defaults).join('_')}` : null
  return useSWR(key, () => getVariables(defaults, extra, timeLimit), { dedupingInterval: freshFor })
}
