/*
 * Fetches the texts of the tag categories, and the tags of one category by its text. Both replies
 * are read through the same record, so callers can treat the two lists alike.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

// The catalogue of the tags that members can choose from.

const texts = record({ list: listOf(filledText) })

export interface TagTexts extends Shaped<typeof texts> {}

export const fetchAllAiTagCategoryList = () =>
  kt_get('/contact/ai_tag/get_all_ai_tag_category_list').then(readAs(texts))

export const fetchTagTextList = ({ category }: { category: string }) =>
  kt_get('/contact/ai_tag/get_all_ai_tag_list_for_category', { category }).then(readAs(texts))
