/** Where a membership's card stands. */
export const VIP_CARD_CHANNEL = {
  VIP_CENTER: 'vip_center',
  VIP_CENTER_DETAIL: 'vip_center_detail',
} as const
