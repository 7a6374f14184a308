/*
 * Hands a liker's data, with its handlers and tracking calls, to whatever is drawn below the
 * provider, so that the card needs no props.
 */
import { createContext, type ReactNode } from 'react'
import { type LikerProps, useAction } from '@/page/content/feed/pages/likers/useAction'
import { usePing } from '@/page/content/feed/pages/likers/usePing'

interface LikerContext extends LikerProps {
  _ping?: ReturnType<typeof usePing>
  _action?: ReturnType<typeof useAction>
}

/** What the parts of a liker's card share. */
export const ContactCardContext = createContext<LikerContext>({})

export function ContactCardContextProvider({ children, ...liker }: LikerProps & { children: ReactNode }) {
  const _ping = usePing()
  // Made once for each provider, so the parts of one card share one seen state.
  const _action = useAction(liker)
  return <ContactCardContext value={{ ...liker, _ping, _action }}>{children}</ContactCardContext>
}
