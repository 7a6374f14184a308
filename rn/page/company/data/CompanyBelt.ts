import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'

const companyBelt = record({
  webcid: id,
  begin_time: text,
  end_time: text,
  /** Names the card that shows it: "1", "2" or "3". */
  style: text,
  /** Where a tap leads. */
  target: text,
  text,
  text_color: text,
  bg_color: text,
  bg_image: text,
  icon: text,
  logo: text,
})

/** A strip under the head of a company's page, for some time. */
export interface CompanyBelt extends Shaped<typeof companyBelt> {}

export const beltMaterial = record({ list: listOf(companyBelt) })
