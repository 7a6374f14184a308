import type { Follow } from '@/core/list/Follow'
import type { ListUpdate } from '@/core/util/lists'
import type { SearchCustomCard } from '@/page/member/searchMarketing'
import { followContacts } from '@/page/network/followContacts'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'

/** Somebody who was found, or a card among the people. */
export type PeopleRow = ContactCardData | SearchCustomCard

export function isCustomCard(row: PeopleRow): row is SearchCustomCard {
  const { is_custom, isCustom } = row as SearchCustomCard
  return Boolean(is_custom || isCustom)
}

/** Cards have ids of their own. */
export const keyOfRow = (row: PeopleRow) => (isCustomCard(row) ? `card ${row.id}` : keyOfContact(row))

export const peopleAmong = (rows: readonly PeopleRow[]) =>
  rows.filter((row): row is ContactCardData => !isCustomCard(row))

/** Keeps the people in step with what the member does about them. */
export const followPeople: Follow<PeopleRow> = change =>
  followContacts(apply => change(rows => apply(peopleAmong(rows))))

/** A change of people, for a list that has cards as well. */
export const updatePeople = ({ predict, update }: ListUpdate<ContactCardData>): ListUpdate<PeopleRow> => ({
  predict: row => !isCustomCard(row) && predict(row),
  update: (row, extra) => update(row as ContactCardData, extra),
})
