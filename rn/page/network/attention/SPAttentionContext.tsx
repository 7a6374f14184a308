import { createContext, type ReactNode, use } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'
import type { AttentionRow } from '@/page/network/attention/attentionPeople'
import { useAction } from '@/page/network/attention/useAction'
import { network_ping_v7 } from '@/page/network/network_ping_v7'

const route = record({ fr: text })

/** What a list shares with its rows. */
interface Shared {
  mycard?: { mem_st?: number }
  isRecruiter?: boolean
  /** Asks of what the member wants to be told about somebody. */
  chooseOptions?: (row: AttentionRow) => void
}

interface AttentionValue extends Shared {
  _fr?: string
  _SCENE?: string
  _ping?: (event_name: string, fields?: object) => void
  _action?: ReturnType<typeof useAction>
}

export const SPAttentionContext = createContext<AttentionValue>({})

export const useSPAttention = () => use(SPAttentionContext)

const _SCENE = 'sp_attention'

/** Everything within it is recorded as special attention. */
export function SPAttentionContextProvider({ children, ...shared }: Shared & { children?: ReactNode }) {
  const page = usePageContext()
  const { req } = page
  const { fr: _fr } = useRoute(route)
  const _ping = (event_name: string, fields?: object) =>
    network_ping_v7({ event_name, req, fr: _fr, scene: _SCENE, ...fields })
  const _action = useAction(shared, page, { _SCENE, _ping })
  // Rows are drawn again only when something else is shared.
  const value = useDeepCompareMemo(() => ({ ...shared, _fr, _SCENE, _ping, _action }), shared)
  return <SPAttentionContext value={value}>{children}</SPAttentionContext>
}
