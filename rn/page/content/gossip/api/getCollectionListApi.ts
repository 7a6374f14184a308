import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { feedItem } from '@/page/content/record/feed/FeedItem'

const collection = record({ contents: listOf(feedItem), request_id: text })

/** All posts of a collection. The 5 stands for one that is made by the network itself. */
export const getCollectionListApi = (params: object) =>
  kel_get('gossip/v3/collection/get_contents_by_id', { creator_type: 5, ...params }).then(readAs(collection))
