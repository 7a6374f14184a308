import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import { readActivity } from '@/page/search/request/requestsByPtype'

/** Of several texts in one, as the panel chooses them. The server wants bars between them. */
const ofPanel = ['more.cps', 'more.excps', 'more.poss', 'more.schs', 'more.degrees']
const ofPeople = ['cps', ...ofPanel]

function format({ activity, ...filter }: ContactFilter, listed: readonly string[]) {
  const params = Object.entries({ ...filter, ...readActivity(activity) }).map(([key, value]) => [
    key.replace('more.', ''),
    value && listed.includes(key) ? String(value).replaceAll(',', '|') : value,
  ])
  return Object.fromEntries(params) as ContactFilter
}

/** What the server is asked with for a filter. */
export const formatContactFilterParams = (filter: ContactFilter) => format(filter, ofPeople)

/** The same for the people of one company, whose `cps` is a single name. */
export const formatEmployeeFilterParams = (filter: ContactFilter) => format(filter, ofPanel)
