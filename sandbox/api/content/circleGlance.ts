import type { AnonymousPost } from '../../world/gossip/gossips'
import type { Person } from '../../world/people'

/** Others than colleagues may read along in the circle of a company, and no more. */
export const circleGlance = ({ circle }: AnonymousPost, { company }: Person) => ({
  is_general_circle_glanced: 0,
  is_company_circle_glanced: circle?.company && circle.company !== company ? 1 : 0,
})
