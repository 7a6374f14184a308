import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet } from '@/core/request/ktRequest'
import { feedItem } from '@/page/record/feed/FeedItem'

const collection = record({ contents: listOf(feedItem), request_id: text })

/** All posts of a collection. The 5 stands for one that is made by the network itself. */
export const getCollectionListApi = async (params: object) =>
  readAs(collection)(answered(await ktGet('gossip/v3/collection/get_contents_by_id', { creator_type: 5, ...params })))
