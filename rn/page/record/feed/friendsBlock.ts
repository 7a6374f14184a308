import { mapValues, pickBy } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { contactCardData, type Light } from '@/page/record/person/ContactCardData'

const byMember =
  <T>(item: Shape<T>): Shape<Record<string, T>> =>
  value =>
    typeof value === 'object' && value !== null
      ? (pickBy(mapValues(value as Record<string, unknown>, item), found => found !== undefined) as Record<string, T>)
      : undefined

/** As the cards of people have them. */
const lights: Shape<Light[]> = lightdata => contactCardData({ lightdata })?.lightdata

/** Several friends with one piece of news. */
export const friendsBlock = record({
  card_type: id,
  title: text,
  logo: text,
  button: record({ schema: text, text }),
  /** In the order in which they are shown. */
  uids: listOf(id),
  cards: byMember(contactCardData),
  lightdatas: byMember(lights),
  lightdatas_v2: byMember(lights),
})
