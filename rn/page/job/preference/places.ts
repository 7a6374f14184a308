import { municipalities } from '@/components/picker/cityTables'
import type { ExpectedPlace } from '@/page/job/HuntingPreference'

/** Both mean all of a province. */
const isWhole = ({ city = '' }: ExpectedPlace) => ['全部', '其它'].includes(city)

/** Whether both are the same place. */
export const isHasSameValue = (a: ExpectedPlace, b: ExpectedPlace) =>
  a.province === b.province && (isWhole(b) ? isWhole(a) : a.city === b.city)

/** Whether the known place stays beside the new one: a province and its cities take the place of each other. */
export const isDeleteData = (known: ExpectedPlace, added: ExpectedPlace) =>
  known.province !== added.province || isWhole(known) === isWhole(added)

interface Adding {
  atEnd?: boolean
  /** Elsewhere a province and its cities may stand side by side. */
  onlyInMunicipalities?: boolean
}

/** The places with another one. */
export function addPlace(
  places: readonly ExpectedPlace[],
  added: ExpectedPlace,
  { atEnd = false, onlyInMunicipalities = false }: Adding = {},
): ExpectedPlace[] {
  const replaces = !onlyInMunicipalities || municipalities.includes(added.province ?? '')
  const kept = replaces ? places.filter(known => isDeleteData(known, added)) : [...places]
  if (kept.some(known => isHasSameValue(known, added))) return kept
  return atEnd ? [...kept, added] : [added, ...kept]
}

/** What a tag calls it. */
export function placeText(place: ExpectedPlace) {
  const { province = '', city = '' } = place
  if (!city || province === city || isWhole(place)) return province
  if (municipalities.includes(province)) return `${province}.${city}`
  return city === '其他' ? province : city
}
