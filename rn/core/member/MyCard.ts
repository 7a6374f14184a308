import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'

/** The signed-in member, as other members see him. */
export interface MyCard {
  id: number
  /** The kind of membership, and 1 while it lasts. */
  mem_id: number
  mem_st: number
  vip_level: number
  vip_score: number
  vip_status: number
  trackable_token: string
  ktid?: string
  encode_ktid: string
  avatar: string
  name: string
  company: string
  position: string
  /** How far the card is filled in. */
  status?: number
}

/** Stands in until the first answer. */
export const defaultMyCard: MyCard = {
  id: 6,
  mem_id: 0,
  mem_st: 0,
  vip_level: 0,
  vip_score: 0,
  vip_status: 0,
  trackable_token: '',
  encode_ktid: '',
  avatar: '',
  name: '',
  company: '',
  position: '',
}

export const readMyCard = record({
  id: number,
  mem_id: number,
  mem_st: number,
  vip_level: number,
  vip_score: number,
  vip_status: number,
  trackable_token: text,
  ktid: text,
  encode_ktid: text,
  avatar: text,
  name: text,
  company: text,
  position: text,
  status: number,
})
