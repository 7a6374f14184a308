/*
 * Fetches the words for the member on the page, whose context `relationPath` turns into the
 * request's path.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { relationPath } from '@/page/profile/data/relationPath'
import { useProfileRequest } from '@/page/profile/data/useProfileRequest'

const impression = record({ id, tag: text, name: text, count: number, marked: flag })

/** A word by which friends describe the member. */
export interface ImpressionTag extends Shaped<typeof impression> {}

/**
 * The answer is a bare list, with no record around it. Built once here, so renders share one
 * shape.
 */
const impressions = listOf(impression)

export const useFetchImpressionTags = () =>
  useProfileRequest(relationPath(usePageContext(), 'top_impression_tags'), impressions)
