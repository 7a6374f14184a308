/*
 * Narrows a list of people by the parameters of the request. A table maps parameter names to
 * tests; those whose parameter is filled are applied, and a person must pass every one of them.
 * Each value is split into choices before its test sees it. The order of the people is kept.
 */
import type { Context } from 'hono'
import { careers } from '../../world/careers'
import { companies } from '../../world/companies'
import { industries, pathTo } from '../../world/industries'
import { provinceOf } from '../../world/jobPlaces'
import type { Person } from '../../world/people'
import { safeHunting } from '../../world/safeHunting'
import { employerOf } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { relationsTo } from '../network/relationsTo'
import { distance } from '../profile/basic'

const relationNames = {
  colleague: '同事',
  ex_colleague: '前同事',
  school_mate: '校友',
  same_hometown: '同乡',
  same_prof: '同行',
}
/** The answers of members who were asked whether they look for work. */
const huntStates = ['5', '3', '4']

/**
 * chosen holds the parts of one parameter; tests that allow a single choice read only the first.
 */
type Fits = (person: Person, chosen: string[]) => boolean

/** Whom a filter of the people search leaves. What the sample world knows nothing about, such as replies, leaves everybody. */
export function narrowPeople(c: Context<ApiEnv>, people: Person[]) {
  const { world, member, params } = c.var
  const isAmong = (text = '', chosen: string[]) => chosen.some(word => text.includes(word))
  // Boolean(company) keeps two people without a company from counting as colleagues.
  const isColleague = ({ company }: Person) => Boolean(company) && company === member.company
  const industryOf = ({ company }: Person) => pathTo(industries, companies(world).get(company ?? 0)?.industry ?? '')

  const filters: Record<string, Fits> = {
    // '0' leaves everybody. Otherwise both sides must agree: '1' keeps people at distance 1,
    // another value those at a different distance.
    dist: ({ id }, [chosen]) => chosen === '0' || (distance(c, id) === 1) === (chosen === '1'),
    // Matches exactly, against the city, its province, or province and city joined by a hyphen.
    locals: ({ city }, [place = '']) => [city, provinceOf(city), `${provinceOf(city)}-${city}`].includes(place),
    profession: (person, [chosen = '']) => {
      const names = industryOf(person)
        .flat()
        .map(({ name }) => name)
      // Each part must be a name on the industry path of the person's company: 'A' asks for one
      // name, 'A-B' for both.
      return chosen.split('-').every(name => names.includes(name))
    },
    cps: (person, chosen) =>
      isAmong(`${employerOf(world, person)} ${companies(world).get(person.company ?? 0)?.fullName ?? ''}`, chosen),
    excps: (person, chosen) => !isAmong(employerOf(world, person), chosen),
    poss: ({ position }, chosen) => isAmong(position, chosen),
    schs: ({ school }, chosen) => isAmong(school, chosen),
    // The first education listed decides. Who has none counts as degree 1.
    degrees: ({ id }, chosen) => chosen.includes(String(Number(careers(world).get(id)?.education[0]?.degree ?? 1))),
    // Nobody learns that a colleague looks for work who keeps it from the own company.
    hunt_state: (person, [chosen]) =>
      huntStates[person.id % huntStates.length] === chosen &&
      !(isColleague(person) && safeHunting(world, person.id).isOn),
    same5: (person, chosen) => {
      const relations = relationsTo(world, member, person)
      // The request names relations by key while relationsTo answers in labels, hence the
      // translation. One shared relation is enough.
      return chosen.some(kind => relations.includes(relationNames[kind as keyof typeof relationNames]))
    },
    // Here the tag is already a label and is compared as it is, except 同城, which compares cities.
    search_tag: (person, [tag = '']) =>
      tag === '同城' ? person.city === member.city : relationsTo(world, member, person).some(name => name === tag),
  }
  const asked = Object.entries(filters).filter(([name]) => params[name])
  // Splits at a bar or a comma, so 'a|b,c' gives three choices. With no filter asked for, every is
  // true and all people stay.
  return people.filter(person => asked.every(([name, fits]) => fits(person, String(params[name]).split(/[|,]/))))
}
