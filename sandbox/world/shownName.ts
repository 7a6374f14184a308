import type { World } from './createWorld'
import { friends } from './friends'
import { isKeyPersonLocked } from './keyPersons'
import { memberSettings } from './memberSettings'
import type { Person } from './people'

/**
 * What somebody is called on the viewer's pages: who hides the true name has a nickname for all but friends, and of whom
 * an unlock must open first only the family name shows.
 */
export function shownName(world: World, viewer: number | undefined, { id, name }: Pick<Person, 'id' | 'name'>) {
  if (isKeyPersonLocked(world, viewer, id)) return `${name[0]}**`
  const { mask_realname, profile_nickname } = memberSettings(world).get(id) ?? {}
  const knowsName = viewer !== undefined && (viewer === id || friends(world).get(viewer)?.has(id))
  return mask_realname && profile_nickname && !knowsName ? profile_nickname : name
}
