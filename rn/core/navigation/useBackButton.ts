import { use, useEffect } from 'react'
import { BackHandler } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/**
 * The back button does this, and not what it did before; only an answer of false leaves it to that. A page that lies
 * above has it to itself.
 */
export function useBackButton(goBack: () => unknown) {
  const { appState } = use(PageStateContext)
  const hear = useEffectEvent(goBack)

  useEffect(() => {
    if (appState !== 'running') return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => hear() !== false)
    return () => listener.remove()
  }, [appState])
}
