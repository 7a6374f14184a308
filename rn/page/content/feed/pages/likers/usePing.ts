/*
 * Gives the list of likers its two tracking calls.
 */
import { ping } from '@/core/tracking/ping'

/**
 * Kept outside the hook, so the functions stay the same between renders and suit effect
 * dependencies.
 */
const pings = {
  pingDetailShow: () => ping({ event_name: 'feed_detail.liker_list.show' }),
  pingDetailClick: (fields?: object) =>
    ping({
      event_name: 'feed_detail.single_liker.click',
      label: '',
      label_time: 0,
      label_network: 0,
      window: 0,
      ...fields,
    }),
}

/** The records of the list of likers. */
export const usePing = () => pings
