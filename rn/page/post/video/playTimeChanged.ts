import { hostEventOf } from '@/core/events/hostEventOf'
import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

const name = 'feed_video_play_time_changed'

/** The time is in milliseconds. */
const playTime = record({ fid: id, time: number, url: text, video_url: text }, 'fid', 'time')

interface PlayTime extends Shaped<typeof playTime> {}

/** How far a video was played. The next player of the same post goes on there, be it the host's or ours. */
export const playTimeChanged = {
  ...hostEventOf(name, playTime),
  send: (time: PlayTime) => sendBroadcastAtChannel(BroadcastChannelNative, name, time),
}
