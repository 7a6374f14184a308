/*
 * Offers the moods to choose from and adds a post for the chosen one. Both handlers read
 * moodNames, whose order gives each mood its number.
 */
import { Hono } from 'hono'
import { moodNames } from '../../world/posts/moodNames'
import type { ApiEnv } from '../ApiEnv'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { addPost } from './addPost'
import { listItem } from './feedItem'

/** Posts that say how somebody feels. */
export const moodFeeds = new Hono<ApiEnv>().basePath('/open/feed')

moodFeeds.get('/v6/mood_config', c =>
  ok(c, {
    feed_type: 53,
    mood_list: moodNames.map(([sign, brief_title], index) => ({ id: index + 1, url: signUrl(sign), brief_title })),
  }),
)

moodFeeds.get('/v5/add', c => {
  const { world, member, params } = c.var
  // Numbers start at 1, so card_data_id 1 reads index 0. A missing number, 0 or one past the end
  // finds no sign and is refused.
  const [sign] = moodNames[Number(params.card_data_id) - 1] ?? []
  if (!sign) throw new ApiError(30501, '这个心情已经下架了')
  const { title, text } = params
  const post = addPost(c, ({ header }) => ({
    style53: { header, text, copy_text: text, mood: { url: signUrl(sign) }, title },
  }))
  return ok(c, { feed: listItem(post, world, member) })
})
