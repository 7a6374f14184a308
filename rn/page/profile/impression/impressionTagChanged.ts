import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { asItCame, id } from '@/core/record/values'

/**
 * Impressions were given or withdrawn: `uid` is whom they are about when `tags`, those that are left, are there, else
 * who had given them.
 */
export const impressionTagChanged = broadcastOf({
  action: 'impression_tag_changed',
  data: record({ uid: id, srcu: id, tags: asItCame<readonly unknown[] | undefined>() }),
})
