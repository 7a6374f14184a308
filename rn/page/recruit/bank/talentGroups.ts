import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, text } from '@/core/record/values'

const kindOfGroups = record({ group_key: text, data: listOf(record({ id, name: text, selected: flag }, 'name')) })
interface KindOfGroups extends Shaped<typeof kindOfGroups> {}

/** The groups as the host's dialog leaves them. */
export const readTicked = listOf(kindOfGroups)

export type GroupKind = 'personal' | 'corporate'

/** Under which names requests and replies know the two kinds of groups. */
export const groupKinds = {
  personal: { idKey: 'user_group_id', ticked: 'user_group_ids', path: 'user_group' },
  corporate: { idKey: 'mbr_group_id', ticked: 'mbr_group_ids', path: 'mbr_group' },
} as const

const tickedIn = ({ data = [] }: KindOfGroups) => data.filter(({ selected }) => selected)

/** The names of the groups that hold a talent, as records have them. */
export const joinGroupNames = (groups: readonly KindOfGroups[]) =>
  groups
    .flatMap(tickedIn)
    .map(({ name }) => name)
    .join('/')

interface Group {
  kind: GroupKind
  id?: number | string
  name?: string
}

/** Whether one group is among those that were ticked. Others may have its name, or a part of it. */
export const isTicked = (groups: readonly KindOfGroups[], { kind, id, name }: Group) =>
  groups
    .filter(({ group_key }) => group_key === groupKinds[kind].ticked)
    .flatMap(tickedIn)
    .some(tag => (tag.id === undefined ? tag.name === name : String(tag.id) === String(id)))
