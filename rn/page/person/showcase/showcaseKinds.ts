import cooperation from '@/resource/profile/showcase/cooperation.png'
import customer from '@/resource/profile/showcase/customer.png'
import friendship from '@/resource/profile/showcase/friendship.png'
import job from '@/resource/profile/showcase/job.png'
import resources from '@/resource/profile/showcase/resources.png'
import talent from '@/resource/profile/showcase/talent.png'

/** What a showcase may hold: positions, and whom a member wants to work with. */
export const showcaseTags: Record<string, string | undefined> = { job_card: '在招聘', cooperate_card: '找合作' }

/** By the kind of what is offered or wanted. */
export const ShopCaseMap = {
  job_card: job,
  cooperate_card: cooperation,
  JOB_HUNT: job,
  FIND_TALENT: talent,
  FIND_CUSTOMER: customer,
  FIND_RESOURCES: resources,
  SEEKING_FRIENDSHIP: friendship,
  default: cooperation,
}

export const showcaseIcon = (kind = '') => ShopCaseMap[kind as keyof typeof ShopCaseMap] ?? ShopCaseMap.default
