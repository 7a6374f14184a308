import type { WorldPlace } from '@/components/picker/CountryPicker'
import { showHomeTownPicker, showLocationSug } from '@/components/picker/choicePickers'
import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { filledText } from '@/core/record/values'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { hometownText, workAreaText } from '@/page/profile/card/cardTexts'

type Area = Partial<WorldPlace>

/** A place on the card: its fields there, and the host's picker for it. */
export interface PlaceField {
  title: string
  /** Names its row in the records. */
  cell: string
  text: (card: BusinessCard, separator: string) => string
  read: (card: BusinessCard) => Area
  fieldsOf: (place: WorldPlace) => BusinessCard
  showHostPicker: typeof showLocationSug
}

export const workArea: PlaceField = {
  title: '工作地区',
  cell: 'location',
  text: workAreaText,
  read: ({ country_region, province, city }) => ({ country_region, province, city }),
  fieldsOf: place => ({ ...place }),
  showHostPicker: showLocationSug,
}

export const hometown: PlaceField = {
  title: '家乡',
  cell: 'hometown',
  text: hometownText,
  read: card => ({ country_region: card.ht_country_region, province: card.ht_province, city: card.ht_city }),
  fieldsOf: ({ country_region, province, city }) => ({
    ht_country_region: country_region,
    ht_province: province,
    ht_city: city,
  }),
  showHostPicker: (react_id, province, city, answer) =>
    showHomeTownPicker(react_id, province, city, place => place && answer(place)),
}

/** Not every country has provinces and cities: what is missing is called as the level above it. */
export function wholePlace({ country_region = '', province, city }: Area): WorldPlace {
  return { country_region, province: province || country_region, city: city || province || country_region }
}

const answered = record({ province: filledText, city: filledText }, 'province', 'city')

/** The host's pickers know places at home alone. Nothing when nothing was chosen, or what stands there already. */
export function placeFromHost(text: string, { country_region, province, city }: Area): WorldPlace | undefined {
  const chosen = answered(readJson<unknown>(text, undefined))
  if (!chosen?.province || !chosen.city) return undefined
  const isHome = !country_region || country_region === '中国'
  if (isHome && chosen.province === province && chosen.city === city) return undefined
  return { country_region: '中国', province: chosen.province, city: chosen.city }
}
