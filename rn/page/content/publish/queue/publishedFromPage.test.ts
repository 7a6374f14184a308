/*
 * Checks which `gossip_topics` let a finished post into the topic page numbered 34: one id must
 * match, as number or as text, and JSON that is broken or no list of topics matches nothing.
 */
import { expect, test } from 'vitest'
import { publishedIntoTopic } from '@/page/content/publish/queue/publishedFromPage'
import { circlePublishTarget } from '@/page/content/publish/queue/publishTargets'

test.each([
  ['[{"id":12},{"id":"34"}]', true],
  ['[{"id":12},null,{"name":"34"}]', false],
  ['34', false],
  ['{"id":34}', false],
  ['[', false],
  [undefined, false],
])('of the topics %s the page of number 34 takes the post: %s', (gossip_topics, isTaken) => {
  const published = publishedIntoTopic(
    { target: circlePublishTarget, publish_return_data: { gossip: { id: 5 } }, gossip_topics },
    34,
  )
  expect(published?.gossip.id).toBe(isTaken ? 5 : undefined)
})
