import { useMemo } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { isNetworkUseV7Style, isNetworkUseV7UpdateStyle } from '@/page/network/networkTabs'
import { type CardRow, cardPings } from '@/page/network/track/cardPings'

/** The records of one person's card, made once for the person. */
export function usePing(row: CardRow) {
  const { req } = usePageContext()
  const layout = { isV7: isNetworkUseV7Style(req), isV7_2: isNetworkUseV7UpdateStyle(req) }
  const read = useEffectEvent(() => ({ req, ...row, layout }))
  // biome-ignore lint/correctness/useExhaustiveDependencies: another person is recorded anew
  return useMemo(() => cardPings(read), [row.card])
}
