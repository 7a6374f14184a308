/*
 * Compares company, careers and home towns of two people and returns the words for what they
 * share, in a fixed order. Callers look for these words or join them into one line, so changing a
 * word changes which tabs and filters find a person.
 */
import { careers } from '../../world/careers'
import type { World } from '../../world/createWorld'
import { ownUser } from '../../world/ownUser'
import type { Person } from '../../world/people'

/**
 * Empty and missing texts never match; otherwise two people who both name no school would count as
 * schoolmates.
 */
const shares = (one: (string | undefined)[], other: (string | undefined)[]) =>
  one.some(text => text && other.includes(text))

/** What a member and somebody else have in common, in words. */
export function relationsTo(world: World, member: Person, other: Person) {
  const { work_exp: ownJobs = [], education: ownStudies = [] } = careers(world).get(member.id) ?? {}
  const { work_exp: jobs = [], education: studies = [] } = careers(world).get(other.id) ?? {}
  const areColleagues = Boolean(member.company) && member.company === other.company
  // Takes the first name on the first path of a job. The default lets somebody without jobs pass
  // as undefined.
  const lineOf = ({ major2 }: (typeof jobs)[number] = {}) => major2?.[0]?.map(({ name }) => name)?.at(0)
  const townOf = (id: number) => ownUser(world, id).ht_city as string | undefined

  // Former colleagues must both have left: current jobs are dropped on either side before the
  // companies are compared.
  const found = [
    areColleagues && '同事',
    shares(
      ownJobs.filter(({ cur }) => !cur).map(({ company }) => company),
      jobs.filter(({ cur }) => !cur).map(({ company }) => company),
    ) && '前同事',
    shares(
      ownStudies.map(({ school }) => school),
      studies.map(({ school }) => school),
    ) && '校友',
    shares([townOf(member.id)], [townOf(other.id)]) && '同乡',
    shares([lineOf(ownJobs[0])], [lineOf(jobs[0])]) && '同行',
  ]
  return found.filter(text => text !== false)
}
