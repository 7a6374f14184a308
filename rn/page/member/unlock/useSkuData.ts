import { useEffect, useState } from 'react'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const pack = record(
  { equity_type: text, equity_cnt: number, title: text, cost: number, promo_subscript: text },
  'equity_cnt',
)
/** Some unlocks at one price. */
export interface UnlockPack extends Shaped<typeof pack> {}

const sku = record({
  /** The lowest price, in words. */
  price_text: text,
  /** The unlocks that the member has. */
  left: number,
  goods: listOf(pack),
})
interface Sku extends Shaped<typeof sku> {}

/** What the sale page of unlocks offers. What it has stays while it loads anew, and when that fails. */
export function useSkuData(fr = '') {
  const [state, setState] = useState({
    data: null as Sku | null,
    loading: true,
    error: null as string | null,
  })
  const [turn, setTurn] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn asks anew
  useEffect(() => {
    let isLatest = true
    const change = (change: Partial<typeof state>) => {
      if (isLatest) setState(before => ({ ...before, ...change }))
    }
    change({ loading: true })
    kel_get('/member/search_unlock/v2/sku_page', { fr })
      .then(readAs(sku))
      .then(
        data => change({ data, loading: false, error: null }),
        ({ message }: Partial<Error>) => change({ loading: false, error: message || '加载失败' }),
      )
    return () => {
      isLatest = false
    }
  }, [fr, turn])
  return { ...state, reload: () => setTurn(turn => turn + 1) }
}
