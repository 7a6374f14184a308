import { KTNet } from '@/core/bridge/KTNet'

/** For callers who name it: cards of creators, a page at a time. */
export const fetchCreatorCardList = ({ page = 0, top_order = '' } = {}) =>
  KTNet.ktPost(`feed/v5/get_creator_card_list?page=${page}`, { top_order })
