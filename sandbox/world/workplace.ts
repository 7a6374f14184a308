import { companies } from './companies'
import type { World } from './createWorld'
import { type Person, people } from './people'

/** What people call the place where somebody works or studies. */
export const employerOf = (world: World, { company, employer }: Person) =>
  companies(world).get(company ?? 0)?.name ?? employer

/** As it stands below a name. */
export const workOf = (world: World, person: Person) =>
  [employerOf(world, person), person.position].filter(Boolean).join(' · ')

export interface PresentWork {
  /** By any of its names. */
  company?: string
  position?: string
}

/** Every page that says what the member does says it from now on. */
export function changeWork(world: World, id: number, { company, position }: PresentWork) {
  const person = people(world).get(id)
  if (!person) return
  if (position) person.position = position
  if (!company) return
  const known = [...companies(world).values()].find(({ name, fullName }) => [name, fullName].includes(company))
  Object.assign(person, { company: known?.id, employer: known ? undefined : company })
}
