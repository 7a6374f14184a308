/*
 * Flattens the countries into tables that lead from country to provinces, from province to cities
 * and from city back to province.
 */
import { countryRegions } from '@/components/picker/countryRegions'

const provinces = countryRegions.flatMap(country => country.provinces)

export const countries = countryRegions.map(({ country_region }) => country_region)
export const provincesByCountry: Record<string, readonly string[]> = Object.fromEntries(
  countryRegions.map(country => [country.country_region, country.provinces.map(({ province }) => province)]),
)

// Of a name that occurs twice the later one counts.
export const citiesByProvince: Record<string, readonly string[]> = Object.fromEntries(
  provinces.map(({ province, cities }) => [province, cities.map(({ city }) => city)]),
)
/**
 * Here too the last one wins, so a city name shared by two provinces leads to the later province.
 */
export const provinceByCity: Record<string, string> = Object.fromEntries(
  provinces.flatMap(({ province, cities }) => cities.map(({ city }) => [city, province])),
)
