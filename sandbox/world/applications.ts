import { worldPart } from './worldPart'

/** What employers did with a resume. Those that are not named have just received it. */
export interface Application {
  /** A code that the app knows the words of. */
  state: number
  isNew?: boolean
  /** Counted from the start of the world: what is sent later is below 0. */
  daysAgo: number
}

/** By member and job: each state once, and one that is newer than the app. */
export const applications = worldPart(
  () =>
    new Map<string, Application>(
      Array.from({ length: 13 }, (_, state) => [
        `1001 job-${62104 + state}`,
        { state: state === 12 ? 99 : state, isNew: state === 2 || state === 4, daysAgo: 13 - state },
      ]),
    ),
)
