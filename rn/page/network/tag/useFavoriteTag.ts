import { broadcastOf } from '@/core/events/broadcastOf'
import type { Follow } from '@/core/list/Follow'
import { useRecord } from '@/core/list/useRecord'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'
import { addFavoriteTag, getIsFavoriteTag, removeFavoriteTag } from '@/page/network/tag/tagApi'

interface Favorite extends NetworkTag {
  /** Above 0 the member has subscribed to the tag. */
  favorite_id: number
}

/** The member has subscribed to a tag, or no longer. */
const tagSubscribed = broadcastOf<Favorite>({
  action: 'network_tag_subscribed',
  data: record({ tag_text: text, tag_type: text, query_param: text, favorite_id: number }, 'favorite_id'),
})

const nameOf = ({ tag_text, tag_type, query_param }: NetworkTag) => [tag_text, tag_type, query_param || ''].join('\n')

const followFavorites: Follow<Favorite> = change =>
  tagSubscribed.hear(news =>
    change(favorites => {
      for (const favorite of favorites) {
        if (nameOf(favorite) !== nameOf(news)) continue
        changeRecord(favorite, () => Object.assign(favorite, { favorite_id: news.favorite_id }))
      }
    }),
  )

/** Whoever cannot be told counts as not subscribed: subscribing twice does no harm. */
const askFavorite = async (tag: NetworkTag): Promise<Favorite> => {
  const { favorite_id = 0 } = await getIsFavoriteTag(tag).catch(() => ({ favorite_id: 0 }))
  return { ...tag, favorite_id }
}

/** Whether the member has subscribed to a tag, on every page the same. */
export const useFavoriteTag = (tag: NetworkTag) =>
  useRecord({ fetcher: askFavorite, filter: tag, follow: followFavorites }).data

/** Subscribes to a tag, or ends that. */
export async function toggleFavorite({ favorite_id: known, ...tag }: Favorite) {
  if (known > 0) {
    await removeFavoriteTag(known)
    tagSubscribed.send({ ...tag, favorite_id: 0 })
  } else {
    const { favorite_id } = await addFavoriteTag(tag)
    // Without its number it could not be ended again.
    tagSubscribed.send(favorite_id ? { ...tag, favorite_id } : await askFavorite(tag))
  }
}
