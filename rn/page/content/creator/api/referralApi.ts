/*
 * Reads the state of the referral right by GET and opens it by POST, each for one business type.
 */
import { devHost, ktGet, ktPost } from '@/core/request/ktRequest'

const referral = '/go_gossip_zephrin/external/v2/creator_center/right/referral'

export const getReferralStatus = (business_type: number) => ktGet(referral, { business_type }, devHost())

export const openReferralService = (business_type: number) => ktPost(`${referral}/open`, { business_type }, devHost())
