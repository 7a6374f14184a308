/** A tap on a card in a list of anonymous posts. */
export const GOSSIP_CLICK = 'gossip_list_content_click'

/** Which part of it was tapped. */
export const GossipClickArea = { text: 1, img: 2, header: 3, unwill: 7, cmt: 8, like: 9, share: 10 } as const
