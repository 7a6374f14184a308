/*
 * Derives lookup tables between provinces and cities from `regions` when the module loads.
 */
import { regions } from '@/components/picker/regions'

const names = regions.map(({ province, cities }) => [province, cities.map(({ city }) => city)] as const)

export const citiesByProvince: Record<string, readonly string[]> = Object.fromEntries(names)
/**
 * A city name that stands under several provinces keeps the last of them.
 */
export const provinceByCity: Record<string, string> = Object.fromEntries(
  names.flatMap(([province, cities]) => cities.map(city => [city, province])),
)
export const provinces = regions.map(({ province }) => province)
export const municipalities = ['北京', '天津', '上海', '重庆']
export const hotCities = ['北京', '上海', '深圳', '杭州', '广州', '成都', '南京', '武汉', '天津', '苏州']
