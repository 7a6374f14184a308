import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, number, text } from '@/core/record/values'
import { pings } from '@/page/record/feed/pings'

const fields = record({
  id,
  /** Only such cards are placed among the people. */
  is_custom: flag,
  isCustom: flag,
  /** What draws it. */
  type: text,
  /** How it is placed, and behind how many people. */
  action: text,
  position: number,
  /** At the end of the list, after a card that ends it. */
  props_finished_text: text,
  text,
  img_uri: text,
  target: text,
  style: record({ height: number }),
  isBanner: flag,
  /** Its larger look. */
  header: flag,
  config: record({ containerStyle: asItCame<object>(), show_pings: pings, click_pings: pings }),
})

/** A card that stands among the people of a search: the server's, or one that offers a membership. */
export interface SearchCustomCard extends Shaped<typeof fields> {}
export const searchCustomCard: Shape<SearchCustomCard> = fields

interface ReplyOfPeople {
  rec_remain?: number
  data?: { mycard?: { mem_st: number }; company_kp_card?: { valid?: number } }
}

/** The cards of a first page of people. */
export const fetchMarketing = async (
  _reply: ReplyOfPeople,
  _filter: object,
  _isList: boolean,
  _keyword: string,
): Promise<readonly SearchCustomCard[]> => []

/** The cards of any page: offers, and the lock that ends the list. */
export const fetchDynamicMarketing = async (
  _page_size: number,
  _page_no: number,
  _reply: ReplyOfPeople,
  _filter: object,
  _isList: boolean,
): Promise<readonly SearchCustomCard[]> => []
