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
  const [answer, setAnswer] = useState<{ name: string; value: VariableValue }>()

  useEffect(() => {
    if (!isOpen) return
    let isCurrent = true
    getVariableCached(name).then(value => isCurrent && setAnswer({ name, value }))
    return () => {
      isCurrent = false
    }
  }, [name, isOpen])

  // The answer may still be the one for another name.
  const init = isOpen && answer?.name === name
  const value = (init && answer.value) || defaultValue
  return { value, init, loading: isOpen && !init, [name]: value } as {
    value: typeof value
    init: boolean
    loading: boolean
  } & Record<Name, typeof value>
}
