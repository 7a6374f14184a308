import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { HOST } from '@/core/request/HOST'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/member/pay/model/payTypes'

const heroTypes = ['addfr', 'uh', 'dc', 'search_unlock', 'little_message_v2', 'high_talent_unlock']

/** Whether a right can be promoted at the top of a page. */
export const isHeroEquityType = (equity_type = '') => heroTypes.includes(equity_type)

export const isShown = ({ show }: { show?: number } = {}) => show === 1

const heroText = record({ text, color: text })
export interface HeroText extends Shaped<typeof heroText> {}

const hero = record({
  /** 1 while there is a promotion. */
  show: number,
  equity_type: text,
  /** The first stands out. */
  texts: listOf(heroText),
  btn_text: text,
  /** When it ends, as `parseDateTimeText` reads it. */
  expire_time: text,
})
export interface Hero extends Shaped<typeof hero> {}

/** What the server promotes to whoever comes from there. It never fails: then it is nothing. */
export const fetchHero = (fr: string): Promise<Hero> =>
  kel_get(serverPaths.equityHero, { fr }, HOST).then(readAs(hero), () => ({}))
