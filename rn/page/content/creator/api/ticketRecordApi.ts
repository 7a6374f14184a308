import { KTNet } from '@/core/bridge/KTNet'

/** Tickets belong to one business, whatever the page shows. */
export const getTicketRecordList = (page: number) =>
  KTNet.ktGet('go_gossip_zephrin/external/v2/creator_center/right/anon_ticket/recharge_detail', {
    page,
    size: 15,
    business_type: 2,
  })
