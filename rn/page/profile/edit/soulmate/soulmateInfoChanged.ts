import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { interestTags } from '@/page/person/soulmateApi'

/** The member has chosen other tags, or described himself anew. */
export const soulmateInfoChanged = broadcastOf({
  action: 'soulmate_info_update',
  data: record({ selected_tags: interestTags, description: text }),
})
