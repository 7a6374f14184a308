import { kt_post } from '@/core/request/kt_get'

/** Who may see a content in the friend circle. */
export const changeCircleVisibility = (content_id: number | string, visibility: unknown) =>
  kt_post('feed/v6/change_friend_circle_visible', { content_id, visibility }, { outlivesPage: true })
