import type { VariableDefaults } from '@/core/variables/getVariables'
import { useGetVariables } from '@/core/variables/useGetVariables'

/** The same for who may not want any yet: without names, or while it is not enabled, nothing is asked. */
export const useFetchVariables = <Defaults extends VariableDefaults>(defaults = {} as Defaults, enabled = true) =>
  useGetVariables(defaults, { preCheckFn: () => enabled && Object.keys(defaults).length > 0 })
