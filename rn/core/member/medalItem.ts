import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

export const medalItem = record(
  {
    medal_id: id,
    medal_name: text,
    /** 0 has not been earned; 1 can be claimed, 2 is owned, 3 worn and 4 taken off. */
    status: number,
    /** Set while the member has not looked at it. */
    new_status: number,
    medal_grey_image: text,
    medal_base_image: text,
  },
  'medal_id',
)
export interface MedalItem extends Shaped<typeof medalItem> {}
