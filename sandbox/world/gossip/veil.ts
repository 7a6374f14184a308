import { maskUrl } from '../../api/pictures/urls'
import { seeded } from '../seeded'

const numberFor = (text: string) =>
  [...text].reduce((number, letter) => Math.imul(number ^ (letter.codePointAt(0) ?? 0), 0x01000193), 0x811c9dc5)

/** What stands for a name in replies and addresses. It is always the same, and tells nothing of who is behind it. */
export function veil(name: string) {
  const chance = seeded(numberFor(name))
  const token = () =>
    Math.floor(chance() * 36 ** 8)
      .toString(36)
      .padStart(8, '0')
  return { guid: `g${token()}`, empid: `e${token()}`, avatar: maskUrl(100_000 + Math.floor(chance() * 900_000)) }
}
