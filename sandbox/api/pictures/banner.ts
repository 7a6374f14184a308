import { lettering } from '../../../tools/pictures/hand/lettering.mjs'
import type { Scene } from '../../world/posts/Scene'
import { scene as draw } from './scene'

/** A scene with words over it, as advertisers and editors make them. */
export function banner(scene: Scene, title: string, text: string, [w, h]: readonly [number, number]) {
  const size = Math.min(h * 0.24, (w * 0.8) / title.length)
  const line = (words: string, y: number, size: number) => lettering(words, { x: w / 2, y, size, colour: '#fff' })
  // The whole width of the scene, and of its height the middle.
  const height = Math.max(h, w * 0.75)
  const ground = draw({ scene, w, h: height }, title.length).replace('<svg ', `<svg y="${(h - height) / 2}" `)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}" width="${w}" height="${h}">${ground}<rect width="${w}" height="${h}" fill="#101828" opacity=".46"/>${line(title, h * (text ? 0.4 : 0.5), size)}${text && line(text, h * 0.68, size * 0.5)}</svg>`
}
