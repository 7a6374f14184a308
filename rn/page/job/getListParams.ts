import { uniq } from 'es-toolkit'
import { municipalities } from '@/components/picker/cityTables'
import type { ExpectedPlace, ExpectedPosition } from '@/page/job/HuntingPreference'

/** Their parts are no cities of their own: the whole is named. */
const namedAsWhole = [...municipalities, '香港', '澳门', '台湾', '海外']

const isNamedAsWhole = ({ province = '', city }: ExpectedPlace) =>
  !city || city === '全部' || namedAsWhole.includes(province)

export const getCities = (places: readonly ExpectedPlace[]) =>
  places.map(place => (isNamedAsWhole(place) ? place.province : place.city) ?? '')

/** The second level of each position, once. */
export const getLevelTwoPositions = (positions: readonly Pick<ExpectedPosition, 'major_level'>[]) =>
  uniq(positions.flatMap(({ major_level = '' }) => major_level.split(',')[1] || []))

/** What a choice such as "北京/杭州·产品经理" asks of a list. */
export function getListParams(filter: string) {
  const [places = '', lv2 = ''] = filter.split('·')
  return { city: places.replaceAll('/', ','), lv2 }
}
