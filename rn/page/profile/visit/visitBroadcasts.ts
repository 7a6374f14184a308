import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'

const withKtid = record({ ktid: id }, 'ktid')

/** Somebody's friend request was accepted, here or on a web page. It carries his `ktid`, or a record with it. */
export const visitorAccepted = broadcastOf({
  action: 'acceptFriendSuc',
  data: told => id(told) ?? withKtid(told)?.ktid,
})

/** A membership was bought in the phone's shop. */
export const iapComplete = broadcastOf({ action: 'member_iap_complete' })

/** More unlocks were bought. */
export const visitEquityBought = broadcastOf({ action: '@@BuyVisitEquitySuccess' })
