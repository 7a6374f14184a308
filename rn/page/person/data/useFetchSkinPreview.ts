/*
 * Asks which skin is being previewed for the viewed member. If the request fails for good the
 * answer is an empty record, so `preview` is absent and reads as false in a condition.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { flag, id } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { serverPaths } from '@/page/person/data/serverPaths'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

const preview = record({ preview: flag, activitySkin: id })

/** A skin that the owner tries on. */
export function useFetchSkinPreview() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  return useProfileRequest(appendParams(serverPaths.skinPreview, { dstu }), preview, { fallback: {} })
}
