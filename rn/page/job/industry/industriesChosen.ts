import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'

const industry = record({ code: id, name: text, parent_code: id, parent_name: text })

/** An industry, or all of the one that it names as its parent. */
export interface ChosenIndustry extends Shaped<typeof industry> {}

export const industriesChosen = broadcastOf({
  action: 'broadcast_position_industry',
  data: record({ industry_list: listOf(industry) }, 'industry_list'),
})
