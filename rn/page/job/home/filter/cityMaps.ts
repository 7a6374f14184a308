import { municipalities } from '@/components/picker/cityTables'
import { isRest, whole } from '@/page/job/home/filter/places'

/** What the server offers: provinces with their cities, and one group of those that most look for. */
interface LocationData {
  locals?: readonly { name?: string; items?: readonly { name?: string }[] }[]
}

export const recommendedGroup = '推荐城市'
export const recommendedCities = ['北京', '上海', '深圳', '杭州', '广州', '成都', '南京']

/** Cities by province and the other way. With the flag, a municipality has none. */
export function buildCityMaps({ locals = [] }: LocationData, isMunicipalityWhole = false) {
  const PROVINCE_CITIES_MAP: Record<string, readonly string[]> = {}
  const CITY_PROVINCE_MAP: Record<string, string> = {}
  const ALL_PROVINCES: string[] = []

  for (const { name: group = '', items = [] } of locals) {
    const names = items.map(({ name = '' }) => name)
    ALL_PROVINCES.push(group)
    if (group === recommendedGroup) {
      PROVINCE_CITIES_MAP[group] = recommendedCities
      continue
    }
    const hasNone = isMunicipalityWhole && municipalities.includes(group)
    PROVINCE_CITIES_MAP[group] = hasNone ? [] : names.filter(name => name !== whole && !isRest(name))
    for (const name of names) CITY_PROVINCE_MAP[name] = group
  }
  return { PROVINCE_CITIES_MAP, ALL_PROVINCES, CITY_PROVINCE_MAP }
}

export type CityMaps = ReturnType<typeof buildCityMaps>
