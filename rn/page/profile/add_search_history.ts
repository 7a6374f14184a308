import { kel_get } from '@/core/request/kel_get'

interface Visited {
  uid2?: number | string
  locked?: number
  fr?: string
  type?: string
}

/** Puts somebody at the head of those whom the member has looked at from a search. */
export const add_search_history = ({ uid2, locked = 0, fr = '', type = 'user' }: Visited) =>
  kel_get('member/search_history/add_search_history', { uid2, locked, fr, type })
