import type { Picture } from '../../world/posts/Post'
import type { Scene } from '../../world/posts/Scene'
import { pick, seeded } from '../../world/seeded'
import { palettes } from './palettes'
import type { Draw } from './scenes/Draw'
import { indoors } from './scenes/indoors'
import { life } from './scenes/life'
import { outdoors } from './scenes/outdoors'
import { work } from './scenes/work'

const scenes: Record<Scene, Draw> = { ...indoors, ...life, ...outdoors, ...work }

export const isScene = (name: string): name is Scene => Object.hasOwn(scenes, name)

/** The drawing is a square of 1200. The middle is always shown, and around it as much as the shape has room for. */
export function scene({ scene, w, h }: Picture, seed: number) {
  const chance = seeded(seed)
  const drawing = scenes[scene](pick(chance, palettes), chance)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="150 262.5 900 675" width="${w}" height="${h}">${drawing}</svg>`
}
