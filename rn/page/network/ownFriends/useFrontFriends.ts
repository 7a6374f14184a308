import { useCachedFetch } from '@/core/storage/useCachedFetch'
import { fetchFrontFriends, noFrontFriends } from '@/page/network/ownFriends/friendsApi'

/** The friends whom many want to know, asked for once a page. */
export const useFrontFriends = () =>
  useCachedFetch('front_friends', fetchFrontFriends, noFrontFriends, { cacheLevel: 'page' })
