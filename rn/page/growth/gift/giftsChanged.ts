import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'

/** The member has bought or given gifts. Who does not know how many are left leaves it to the pages to ask. */
export const giftsChanged = broadcastOf({ action: 'gifts_changed', data: record({ bagCount: number }) })
