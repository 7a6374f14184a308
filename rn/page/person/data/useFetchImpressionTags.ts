/*
 * Reads the short impressions that friends have left on the viewed member. relationPath picks the
 * path by whether the route brought a token, and useProfileRequest fetches and shapes the list. No
 * fallback is given, so a lasting failure leaves callers without data.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { relationPath } from '@/page/person/data/relationPath'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { contactCardData } from '@/page/record/person/ContactCardData'

const impression = record({ id, text, src_user: contactCardData }, 'id')

/** What a friend thinks of the member, in a few words. */
export interface ImpressionTag extends Shaped<typeof impression> {}

export const impressions = listOf(impression)

export const useFetchImpressionTags = () =>
  useProfileRequest(relationPath(usePageContext(), 'top_impression_tags'), impressions)
