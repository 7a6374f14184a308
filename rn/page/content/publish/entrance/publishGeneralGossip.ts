import { type GossipPublishParams, publish } from '@/page/content/publish/entrance/publish'

const generalCircle = 2

/** The same for a circle of people who do not share a company. Its settings for the editor go over those of the page. */
export const publishGeneralGossip = (
  general_circle_id: number | string | undefined,
  react_id?: string,
  params: GossipPublishParams = {},
  publishCheckboxInfo?: object,
) =>
  publish(react_id, general_circle_id, {
    circle_type: generalCircle,
    circle_id: general_circle_id,
    ...params,
    ...publishCheckboxInfo,
  })
