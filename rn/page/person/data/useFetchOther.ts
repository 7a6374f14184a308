import { linkFields } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, number } from '@/core/record/values'
import { relationPath } from '@/page/person/data/relationPath'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'

const asked = record({ id })

const otherData = record({
  /** Whether the viewer follows the member's posts. */
  is_follow: flag,
  /** Whether the page invites the viewer to do that. */
  is_show_popover: flag,
  /** What the two have asked one another. */
  extro_info: record({
    /** The viewer wants to be a friend. */
    frMeWantHe: asked,
    /** The member wants to be one; `id` is the request. */
    frHeWantMe: asked,
    /** The member wants to exchange phone numbers. */
    frHeChgMe: record({ id, extra: record({ lv: number }) }),
    /** The viewer wants a closer friendship. */
    frMeChgHe: record({ id, extra: record({ lv: number }) }),
  }),
})

/** How the viewer and the member stand to one another. */
export interface ProfileOtherData extends Shaped<typeof otherData> {}

export function useFetchOther() {
  const page = usePageContext()
  return useProfileRequest(relationPath(page, 'other', { ...linkFields(page.req), jsononly: 1 }), otherData)
}
