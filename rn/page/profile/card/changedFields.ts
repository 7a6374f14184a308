import { isEqual } from 'es-toolkit'

/** Said together or not at all: a company with the position from another one is nobody's. */
const wholes = [
  ['identity_type', 'company', 'cid', 'logo', 'clogo', 'position', 'exp_id', 'former'],
  ['profession', 'major', 'profession2', 'major2'],
  ['country_region', 'province', 'city'],
  ['ht_country_region', 'ht_province', 'ht_city'],
]

/** What a member has changed since the record came. A newer record leaves it alone. */
export function changedFields<Card extends object>(now: Card, before: Card) {
  const isChanged = (field: string) => !isEqual(Reflect.get(now, field) ?? '', Reflect.get(before, field) ?? '')
  const fields = [...Object.keys(now).filter(isChanged), ...wholes.filter(whole => whole.some(isChanged)).flat()]
  return fields as (keyof Card)[]
}
