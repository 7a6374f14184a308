import type { ImageSourcePropType } from 'react-native'
import cardGold from '@/resource/member/centre/cardGold.png'
import cardNavy from '@/resource/member/centre/cardNavy.png'
import cardTeal from '@/resource/member/centre/cardTeal.png'
import cardViolet from '@/resource/member/centre/cardViolet.png'

/** What a card is drawn on, by the kind of membership. */
export const URL_MAP: Partial<Record<string, ImageSourcePropType>> = {
  2: cardGold,
  9: cardGold,
  11: cardGold,
  12: cardGold,
  3: cardNavy,
  5: cardTeal,
  13: cardTeal,
  '5-2': cardTeal,
  8: cardViolet,
}

const onGold = { title: '#754503', desc: '#754503', price: '#754503', btn_text: '#f7e3c6', btn: ['#844600', '#583401'] }

/** The colours of a card's words. */
export function getMemberCardColors(mem_id?: number) {
  if (mem_id === 2 || mem_id === 9) return onGold
  if (mem_id === 6) {
    return { title: '#fff', desc: '#fff', price: '#ffe8c1', btn_text: '#724804', btn: ['#f3dfb3', '#f2e7ce'] }
  }
  return { title: '#ffdfb1', desc: '#edcd9f', price: '#edcd9f', btn_text: '#573300', btn: ['#e6ba7c', '#f5d2a2'] }
}

/** Both. Light words could not be read on the golden card: it is dimmed for them. */
export function memberCardLook(mem_id = 0) {
  const ground = URL_MAP[mem_id] ?? cardGold
  const colors = getMemberCardColors(mem_id)
  return { ground, isDimmed: ground === cardGold && colors !== onGold, ...colors }
}
