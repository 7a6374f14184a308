import type { World } from './createWorld'

/**
 * A part of the world, made when it is first asked for: `posts(world)`. The maker may read other parts. What it gives must
 * be new each time: requests change it, and another world begins as the sample again.
 */
export function worldPart<Part>(make: (world: World) => Part) {
  const made = new WeakMap<World, Part>()
  return (world: World) => {
    if (!made.has(world)) made.set(world, make(world))
    return made.get(world) as Part
  }
}
