import { broadcastOf } from '@/core/events/broadcastOf'
import { tagNames } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'

/** The tags of a job have been saved. */
export const tagsChanged = broadcastOf({
  action: 'broadcast_tag_change',
  data: record({ source: text, tags: tagNames, changed: flag, increase: flag }),
})

/** They have been chosen, and perhaps not saved yet. */
export const tagsChosen = broadcastOf({
  action: 'tag_select_result',
  data: record({ source: text, tags: tagNames }),
})
