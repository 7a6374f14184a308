import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import { webcidOf } from '../../world/gossip/circles'
import type { AnonymousPost } from '../../world/gossip/gossips'
import type { Person } from '../../world/people'
import { ApiError } from '../reply'

/** Some posts only show within the circle of a company, and lead others there. */
const closed = new Set([71203])

/** What the member is to the circle of a post, for the records of the page. */
export const placeIn = ({ circle }: AnonymousPost, { company }: Person) =>
  circle?.company
    ? {
        company_circle_post_label: circle.company === company ? TabLabel.CurrentCompanyLabel : undefined,
        company_circle_label: circle.title,
        company_circle_visibility: 'circle',
        company_circle_operation_type: 0,
      }
    : {}

export function checkDoor({ id, circle }: AnonymousPost, { company }: Person) {
  if (circle && closed.has(id) && circle.company !== company)
    throw new ApiError(30035, '请到圈子里查看', 200, { webcid: String(webcidOf(circle)) })
}
