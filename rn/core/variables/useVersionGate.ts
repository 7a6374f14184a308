import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { getVariableCached } from '@/core/variables/getVariableCached'
import type { VariableValue } from '@/core/variables/getVariables'
import { gte } from '@/core/version/gte'

/** A remote variable, for app versions from `minVersion` on; below it the default stands, and `init` stays false. */
export function useVersionGate<Name extends string>(
  name: Name,
  defaultValue?: VariableValue,
  { minVersion }: { minVersion?: string } = {},
) {
  const { version } = usePageContext().auth_info
  const isOpen = !minVersion || gte(version, minVersion) === 1
  const [state, setState] = useState({ value: defaultValue, init: false, loading: false })

  useEffect(() => {
    if (!isOpen) return
    let isCurrent = true
    setState(before => ({ ...before, loading: true }))
    getVariableCached(name).then(answer => {
      if (isCurrent) setState(({ value }) => ({ value: answer || value, init: true, loading: false }))
    })
    return () => {
      isCurrent = false
    }
  }, [name, isOpen])

  return { ...state, [name]: state.value } as typeof state & Record<Name, VariableValue | undefined>
}
