import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

/** What a member has typed into the sheet for one field. */
export const infoTyped = broadcastOf({
  action: 'profile_info_input_save',
  data: record({ input_type: text, input_value: text }, 'input_type'),
})

/** Whoever it was for has it. */
export const infoTaken = broadcastOf({
  action: 'profile_info_input_save_success',
  data: record({ input_type: text }),
})
