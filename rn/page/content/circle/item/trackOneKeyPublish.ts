import { trackEvent } from '@/core/tracking/trackEvent'

/** The card offers a post that is written already. */
export const trackCompanyCircleOneKeyPublishShow = (
  card: { task_id?: unknown; circle_cid?: unknown },
  position: number,
) =>
  trackEvent('company_circle.one_key_publish_card.show', {
    task_id: card.task_id,
    circle_cid: card.circle_cid,
    position,
  })
