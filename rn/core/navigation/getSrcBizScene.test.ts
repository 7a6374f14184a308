/*
 * Checks the order in which a scene is found: an explicit one in the query wins, `GossipCircle`
 * depends on a circle id on the record or in its query, and other components go through a table,
 * with an empty text for unknown ones.
 */
import { expect, test } from 'vitest'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'

test.each([
  [{ component: 'GossipCircle' }, 'company_circle'],
  [{ component: 'GossipCircle', general_circle_id: 3 }, 'general_circle'],
  [{ component: 'GossipCircle', query: { general_circle_id: '3' } }, 'general_circle'],
  [{ component: 'GossipCircle', query: { src_biz_scene: 'mine' } }, 'mine'],
  [{ component: 'FeedTopTen', query: {} }, 'hot_posts'],
  [{ component: 'FeedDetailPage' }, ''],
])('%j lists "%s"', (req, scene) => {
  expect(getSrcBizScene({ req })).toBe(scene)
})
