/*
 * Asks the server about subscriptions to a tag and about the tags it recommends beside one.
 * Subscribing and asking name the tag by its text, type and query, whereas ending goes by the
 * favorite_id from their replies, so a caller has to keep that number.
 */
import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { type NetworkTag, networkTag } from '@/page/network/tag/NetworkTag'

/** Above 0 the member has subscribed to the tag. */
const favorite = record({ favorite_id: number })

/**
 * Picks the three fields, so others that a caller's object carries, such as favorite_id, stay out
 * of the query.
 */
const queryOf = ({ tag_text, tag_type, query_param = '' }: NetworkTag) => ({ tag_text, tag_type, query_param })

export const addFavoriteTag = (tag: NetworkTag) =>
  kt_get('contact/v5/rec/add_favorite_tag', queryOf(tag)).then(readAs(favorite))

export const removeFavoriteTag = (favorite_id: number) => kt_get('contact/v5/rec/remove_favorite_tag', { favorite_id })

export const getIsFavoriteTag = (tag: NetworkTag) =>
  kt_get('contact/v5/rec/get_is_favorite_tag', queryOf(tag)).then(readAs(favorite))

/** What else the member may look for beside a tag. */
export const getRecommendTagList = ({ tag_type = '', tag_text = '' }: NetworkTag) =>
  kt_get('/contact/v5/rec/get_recommend_tag_list', { tag_type, tag_text }).then(
    readAs(record({ recommend_tag_list: listOf(networkTag) })),
  )
