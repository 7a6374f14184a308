/*
 * Describes what the server says of moods, and sends a new one. Replies pass through readAs with a
 * record before callers see them, and the types are derived from those same records, so shape and
 * type change together. The feed_type that fetchMoodConfig brings has to be handed back to
 * publishMood.
 */
import { broadcastOf } from '@/core/events/broadcastOf'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/post/actions/serverPaths'
import { feedItem } from '@/page/record/feed/FeedItem'

/**
 * The id is the key: an entry without a readable one is left out of mood_list.
 */
const mood = record({ id, url: text, brief_title: text }, 'id')

export interface Mood extends Shaped<typeof mood> {}

const moodConfig = record({
  /** What kind of post a mood is. */
  feed_type: id,
  mood_list: listOf(mood),
})

export interface MoodConfig extends Shaped<typeof moodConfig> {}

export const fetchMoodConfig = (): Promise<MoodConfig> => kel_get(serverPaths.moodConfig).then(readAs(moodConfig))

const published = record({ feed: feedItem })

interface NewMood {
  feed_type: MoodConfig['feed_type']
  mood: Mood
  text: string
  title: string
}

/**
 * Of the mood itself just the id is sent; its picture and name stay behind, and the title goes as
 * the draft has it.
 */
export const publishMood = ({ feed_type, mood, text, title }: NewMood) =>
  kel_get(
    'feed/v5/add',
    { feed_type, card_data_id: mood.id, text, title, card_type_str: 'mood', mood_version: 1 },
    undefined,
    { outlivesPage: true },
  ).then(readAs(published))

/** The list of friends' posts shows the new one first. */
export const moodPublished = broadcastOf({ action: 'network_pub_mood', data: published })
