import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { getVariables, type RemoteVariables, type VariableDefaults } from '@/core/variables/getVariables'

/** The variables of the page's member. Until they come the record is empty, without the defaults. */
export function useGetVariablesForUser<Defaults extends VariableDefaults>(defaults?: Defaults) {
  const { u } = usePageContext().auth_info
  const [variables, setVariables] = useState<Partial<RemoteVariables<Defaults>>>({})

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page asks once
  useEffect(() => {
    getVariables(defaults, { u }).then(setVariables)
  }, [])
  return variables
}
