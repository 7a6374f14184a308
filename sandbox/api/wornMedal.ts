import type { World } from '../world/createWorld'
import { wornBy } from '../world/medals'
import { medalUrl } from './pictures/urls'

/** Stands beside the name of whoever wears one. */
export function wornMedal(world: World, owner: number) {
  const medal = wornBy(world, owner)
  return medal && { medal_id: medal.id, medal_name: medal.name, medal_base_image: medalUrl(medal.id, 'lit') }
}
