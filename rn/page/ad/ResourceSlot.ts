import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, listOf, number, text } from '@/core/record/values'
import { type AdRecord, adRecord } from '@/page/record/ad/AdRecord'

const bizData = record({
  /** What a tap on the slot opens. */
  target: text,
  icon: text,
  line1: text,
  line2: text,
  line1_number_lines: number,
  line2_number_lines: number,
  // A circle.
  circle_name: text,
  description: text,
  bg_color: text,
  // A job, as each of its cards names things.
  position: text,
  salary_info: text,
  /** How many salaries a year has. */
  salary_share: text,
  clogo: text,
  company: text,
  province: text,
  worktime: text,
  degree: text,
  /** Only a text is shown. */
  top_right_tag: asItCame<unknown>(),
  title: text,
  salary: text,
  salary_unit: text,
  location: text,
  welfare: text,
  // The position of a gold account, which may stand before a picture.
  sign: text,
  tags: listOf(text),
  desc: text,
  btn_text: text,
  bg_img: text,
  corner_img: text,
})
export interface SlotFields extends Shaped<typeof bizData> {}

export const resourceSlot = record({ styleName: text, bizData, data: adRecord })

/** What stands on the page of a content beside it. An ad has its record in `data`, all else its fields in `bizData`. */
export interface ResourceSlot extends Shaped<typeof resourceSlot> {
  data?: AdRecord
}
