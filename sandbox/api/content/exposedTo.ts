import type { Gossip } from '@/page/record/gossip/Gossip'
import { specialTags } from '@/page/record/gossip/specialTags'
import type { AnonymousPost } from '../../world/gossip/gossips'

/** Whether an intern shows the post to the people of this company. */
export const isExposedTo = ({ state: { special_post_info: special } }: AnonymousPost, company?: number) =>
  Boolean(company && special?.target_circle_cid === company && special.tags?.includes(specialTags.exposed))

/** The post as they get it: it leads to all interns who want to come to them. */
export const shownToCompany = (gossip: Gossip): Gossip => ({
  ...gossip,
  special_post_info: { ...gossip.special_post_info, tags: [specialTags.entry] },
})
