import { createContext } from 'react'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'

export const marketInfo = record({ logo: text, market_name: text, recommend: text })
interface MarketInfo extends Shaped<typeof marketInfo> {}

interface Marketing {
  baseInfo?: MarketInfo
  /** 0 while the viewer does not follow. */
  followSatus?: number
  updateConcernStatus: () => void
}

/** What a marketing home hands to its parts. */
export const MarketingContext = createContext<Marketing>({ updateConcernStatus: () => {} })
