// How marked-up texts name a member's badge.

const markers: Record<number, string> = {
  1: '会员1',
  2: '会员1',
  3: '会员2',
  5: '会员2',
  6: '会员2',
  4: '会员3',
  7: '会员7',
  8: '会员8',
}

const kinds: Record<string, number> = { 会员1: 1, 会员2: 3, 会员3: 4, 会员7: 7 }

/** The marker of a member kind. "会员" alone, which is drawn as nothing, for all else: a kind given as text, too. */
export const get_memmber_str = (mem_id?: unknown) => (typeof mem_id === 'number' && markers[mem_id]) || '会员'

export const get_mem_id = (marker: string): number | undefined => kinds[marker]
