/*
 * Asks for the condition of a right and opens one, passing the caller's parameters on unchanged.
 */
import { ktGet, ktPost } from '@/core/request/ktRequest'

const right = '/go_gossip_zephrin/external/v2/creator_center/right'

export const getRightCondition = (params: object) => ktGet(`${right}/condition`, params)

export const openRight = (params: object) => ktPost(`${right}/open`, params)
