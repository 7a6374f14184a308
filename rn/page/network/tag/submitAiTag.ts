import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

export interface PickedTag {
  tag_text: string
  /** The member has written it. */
  is_custom?: boolean
}

/** Whom a member looks for. */
export interface Demand {
  one_word_demand: string
  /** In which role the member looks: 1 to 4, as on the cards of people. */
  identity?: number
  /** In the order in which they were picked. */
  tags: readonly PickedTag[]
}

export const emptyDemand: Demand = { one_word_demand: '', tags: [] }

export const longestDemand = 30

export const isComplete = ({ one_word_demand, identity, tags }: Demand) =>
  one_word_demand.trim() !== '' && identity !== undefined && tags.length > 0

const reply = record({ ret: number, one_word_demand_id: number, err_msg: text })

/** Commas part the tags: those within one become those of the language. */
const joined = (tags: readonly PickedTag[]) => tags.map(({ tag_text }) => tag_text.replaceAll(',', '，')).join(',')

export const submitAiTag = ({ one_word_demand, identity, tags }: Demand) =>
  kt_get('contact/ai_tag/add_user_customize_ai_tag_v3', {
    one_word_demand: one_word_demand.trim(),
    tag_text_list_str: joined(tags.filter(({ is_custom }) => !is_custom)),
    customize_tag_text_list_str: joined(tags.filter(({ is_custom }) => is_custom)),
    identity,
  }).then(readAs(reply))
