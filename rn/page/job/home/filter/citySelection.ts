/*
 * Holds the rules by which ticks for provinces, single cities and recommended cities push one
 * another out. A toggle takes a selection and returns the next one without changing the first, so
 * the caller has to store the result. Going in, selectionOf sorts places into the three lists;
 * going out, placesOf joins them again and needs the city maps to find the province of a
 * recommended city.
 */
import { isEqual, partition, uniqBy } from 'es-toolkit'
import { municipalities } from '@/components/picker/cityTables'
import { toast } from '@/core/message/toast'
import { type CityMaps, recommendedCities } from '@/page/job/home/filter/cityMaps'
import { type Place, toPlaceText, whole } from '@/page/job/home/filter/places'

/** What is ticked in the dialog. A city keeps its province: several have a 朝阳. */
export interface CitySelection {
  provinces: readonly string[]
  cities: readonly Place[]
  recommended: readonly string[]
}

const limit = 10

export const countPlaces = ({ provinces, cities, recommended }: CitySelection) =>
  provinces.length + cities.length + recommended.length

/** Adds something, if there is room. */
function added(selection: CitySelection, add: () => Partial<CitySelection>): CitySelection {
  // With nine ticks the tenth still goes in; with ten, add is not run and the same selection comes
  // back. Taking a tick away must not pass through here, or a full selection could not be reduced.
  if (countPlaces(selection) < limit) return { ...selection, ...add() }
  toast(`最多可选${limit}个`)
  return selection
}

const without = (names: readonly string[], name: string) => names.filter(each => each !== name)

/** All of a province, in the place of its single cities. */
export function toggleProvince(selection: CitySelection, province: string): CitySelection {
  const { provinces, cities, recommended } = selection
  if (provinces.includes(province)) return { ...selection, provinces: without(provinces, province) }
  return added(selection, () => ({
    provinces: [...provinces, province],
    cities: cities.filter(place => place.province !== province),
    recommended: without(recommended, province),
  }))
}

export function toggleRecommendedCity(selection: CitySelection, city: string): CitySelection {
  const { provinces, recommended } = selection
  if (recommended.includes(city)) return { ...selection, recommended: without(recommended, city) }
  // A municipality can be ticked as a province and as a recommended city. Dropping the province of
  // the same name keeps it from counting twice.
  return added(selection, () => ({ recommended: [...recommended, city], provinces: without(provinces, city) }))
}

/** Such a city is ticked in both places, and counts once. */
const isRecommended = ({ province, city }: Place) =>
  !municipalities.includes(province) && recommendedCities.includes(city)

export const isChosen = ({ cities, recommended }: CitySelection, place: Place) =>
  isRecommended(place) ? recommended.includes(place.city) : cities.some(city => isEqual(city, place))

/** One city, in the place of its whole province. */
export function toggleCity(selection: CitySelection, city: Place): CitySelection {
  const { provinces, cities, recommended } = selection
  if (isRecommended(city)) {
    // The province gives way only when the city is about to be ticked. It goes before the count is
    // taken: with ten ticks, 广东 among them, nine are left and 深圳 still fits.
    const narrowed = isChosen(selection, city) ? provinces : without(provinces, city.province)
    return toggleRecommendedCity({ ...selection, provinces: narrowed }, city.city)
  }
  // Places are compared by content, as the same city may come as a new object. A shorter list
  // means that it was ticked, so this tap takes it away.
  const others = cities.filter(place => !isEqual(place, city))
  if (others.length < cities.length) return { ...selection, cities: others }
  const narrowed = {
    cities,
    provinces: without(provinces, city.province),
    recommended: municipalities.includes(city.province) ? without(recommended, city.province) : recommended,
  }
  return added(narrowed, () => ({ cities: [...cities, city] }))
}

/** The places that are meant, each once. */
export function placesOf({ provinces, cities, recommended }: CitySelection, { CITY_PROVINCE_MAP }: CityMaps) {
  const places: Place[] = [
    ...recommended.map(name =>
      municipalities.includes(name)
        ? { province: name, city: whole }
        : { province: CITY_PROVINCE_MAP[name] ?? name, city: name },
    ),
    ...provinces.map(province => ({ province, city: whole })),
    ...cities,
  ]
  // The first of equal places stays, so recommended ones lead. 北京 from the recommended list and
  // from the provinces both read 北京|全部 and go out once.
  return uniqBy(places, toPlaceText)
}

/** The ticks of what was chosen before. */
export function selectionOf(places: readonly Place[]): CitySelection {
  // 北京 with 全部 is a recommended tick, 广东 with 全部 a province, 深圳 in 广东 a recommended tick by its
  // city name, and 朝阳 in 北京 a single city.
  const isOffered = (place: Place) =>
    place.city === whole
      ? municipalities.includes(place.province) && recommendedCities.includes(place.province)
      : isRecommended(place)
  const [recommended, others] = partition(places, isOffered)
  return {
    provinces: others.filter(({ city }) => city === whole).map(({ province }) => province),
    cities: others.filter(({ city }) => city !== whole),
    recommended: recommended.map(({ province, city }) => (city === whole ? province : city)),
  }
}
