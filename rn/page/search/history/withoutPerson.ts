import { isSameId } from '@/core/util/isSameId'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** Ids come as numbers and as texts, and some are encoded. */
export const withoutPerson = (people: readonly ContactCardData[], id: unknown) =>
  people.filter(person => Number(person.id) !== Number(id) && !isSameId(person.id, id))
