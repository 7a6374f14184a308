import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

const memberGuide = record({ title: text, text, button_text: text, url: text })
const facts = record({
  /** A collection, a guide, or else a person. */
  type: text,
  publish_time: number,
  radar_id: id,
  relation_identity_text: text,
  guide: memberGuide,

  // Of collections and guides.
  title: text,
  desc: text,
  avatars: listOf(text),
  url: text,
  button_text: text,
  /** The tab to which a guide leads. */
  tab_type: text,

  // Of people who hire.
  uid: id,
  real_name: text,
  // An empty text is an answer too.
  hire: asItCame<number | string>(),
  hire_type: asItCame<number | string>(),
  card_type: id,
  hire_text: text,
  /** Where their jobs are, if not on the profile. */
  hire_url: text,
  /** 1: the jobs stand on the person's profile itself. */
  hire_on_profile: number,
})

export interface MemberGuide extends Shaped<typeof memberGuide> {}

/** What the radar has found: mostly a person. */
export interface RadarItem extends Omit<ContactCardData, keyof Shaped<typeof facts>>, Shaped<typeof facts> {}

export const radarItem: Shape<RadarItem> = value => facts(contactCardData(value)) as RadarItem | undefined

const collections = ['colleague_collection', 'alumni_collection', 'ai_collection']

export const isCollection = ({ type = '' }: RadarItem) => collections.includes(type)

export const getPublishTime = ({ publish_time }: RadarItem) => publish_time

/** Whether somebody can refer the member, or hires. Only what is absent falls through: `hire` 0 means a referral. */
export function getNestCardKind({ hire, hire_type, card_type, type }: RadarItem) {
  const kind = String(card_type || type || '')
  return String(hire ?? hire_type ?? '') === '0' || kind === 'referral' || kind === 'company_hiring'
    ? 'referral'
    : 'hiring'
}
