import { createContext, type ReactNode, use, useCallback, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'

const ArrivalContext = createContext<(() => () => void) | undefined>(undefined)

/** Says whether a block still has to learn what it shows. */
export function useArrival(isLoading: boolean) {
  const wait = use(ArrivalContext)
  useEffect(() => (isLoading ? wait?.() : undefined), [isLoading, wait])
}

interface Props {
  /** Stands there meanwhile. */
  placeholder: ReactNode
  children?: ReactNode
}

/** How long one slow block may keep the others out of sight. */
const patience = 3000

/** Shows blocks once all of them know what they show, so that none pushes another aside under the member's finger. */
export function ArriveTogether({ placeholder, children }: Props) {
  const [isShown, setShown] = useState(false)
  const awaited = useRef(0)
  const showWhenComplete = useCallback(() => {
    if (awaited.current === 0) setShown(true)
  }, [])
  const wait = useCallback(() => {
    awaited.current += 1
    return () => {
      awaited.current -= 1
      // One that follows another takes its turn within the same drawing.
      queueMicrotask(showWhenComplete)
    }
  }, [showWhenComplete])

  useEffect(() => {
    showWhenComplete()
    const timer = setTimeout(() => setShown(true), patience)
    return () => clearTimeout(timer)
  }, [showWhenComplete])

  const meanwhile = isShown ? null : placeholder
  return (
    <ArrivalContext value={wait}>
      {meanwhile}
      <View style={isShown ? undefined : hidden}>{children}</View>
    </ArrivalContext>
  )
}

const hidden = { display: 'none' } as const
