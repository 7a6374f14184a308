import { AppConfig } from '@/core/config/AppConfig'
import { type Opener, openSchema } from '@/core/navigation/openSchema'

/** These routes take the source as it is. */
const overCaller = (component: string, fr: string) =>
  `vornkelto://rct?component=${component}&animation_disabled=1&transparent=1&fr=${fr}`

/** Offers the membership that includes the elite network. */
export const getVipMemberSchema = (fr: string) => `${overCaller('MemberPayPop', fr)}&target_mem_id=3`

/** Shows what the elite network gives. */
export const getEliteEquityPopSchema = (fr: string) => overCaller('NetworkEliteEquity', fr)

export const handleToElite = (react_id: Opener = '', fr = '') =>
  openLater(react_id, `vornkelto://rct?component=NetworkElite&fr=${fr}&animation_disabled=0`)

interface EliteAction {
  react_id?: string
  fr?: string
  is_elite_network?: boolean
  /** 1 while the membership lasts. */
  mem_st?: number
}

/** What a tap on the elite network's offer opens: its rights for who has it, else the way to have it. */
export const handleEliteAction = ({ react_id = '', fr = '', is_elite_network = false, mem_st = 1 }: EliteAction = {}) =>
  openLater(react_id, mem_st === 1 && is_elite_network ? getEliteEquityPopSchema(fr) : getVipMemberSchema(fr))

export const handleToEliteRule = () => openLater('', `${AppConfig.node}n/platform/rich-text/elite_network`, 0)

/** A popup from which it is opened closes first. */
const openLater = (opener: Opener, target: string, delay = 100) => {
  setTimeout(() => openSchema(opener, target), delay)
}
