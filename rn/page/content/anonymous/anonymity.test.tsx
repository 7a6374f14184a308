/*
 * Follows an anonymous writer from comments to post to profile in two circles, collecting replies
 * through the `answer` hook and opened routes from the host. Neither may hold the true name or
 * number. A second, table-driven test checks the author mark on answers below an own post. The
 * checks on replies and ids stand after the loop, when both circles have been visited.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { addCmtApi } from '@/page/content/gossip/api/gossipRequests'

const nickname = '爱喝美式的鲸鱼'
/** The name of who is behind it, and the number, which is also in the address of the face. */
const givesAway = /林晚|(?<!\d)1001(?!\d)/

test('whoever writes under a nickname is given away by no reply and no route, in whatever circle they write', async () => {
  const replies: string[] = []
  const identities = new Set<string>()
  const answer = (path: string, reply: unknown) => {
    if (/gossip|tamsk/.test(path)) replies.push(`${path.split('?')[0]} ${JSON.stringify(reply)}`)
    for (const empid of writersIn(reply)) identities.add(empid)
    return reply
  }
  const visitor = { account: 'recruiter', answer } as const

  // Among colleagues, and for everybody.
  for (const [id, comment] of [
    [71002, '截止到明天中午哦，选“提前下班”的同学也请到场。'],
    [51307, '灰色，因为功能砍了。'],
  ]) {
    const comments = await openPage(`GossipCommentLevel1Page?id=${id}`, visitor)
    await comments.findByText(comment as string, { exact: false })
    const post = await openPage(`GossipDetailPage?gid=${id}&egid=e${id}`, visitor)
    fireEvent.click((await post.findAllByText(nickname))[0] as HTMLElement)
    const profile = await post.openTop()
    await profile.findByText('需求评审会上', { exact: false })
    const { pages } = post.host.pages
    // Without this the next check could pass on routes that never reached the profile.
    expect(pages.map(({ req }) => req.component)).toContain('GossipProfile')
    expect(JSON.stringify(pages.map(({ req }) => req))).not.toMatch(givesAway)
  }
  expect(replies.filter(reply => givesAway.test(reply))).toEqual([])
  // None would mean that no writer was met at all, and two that the circles know the writer by
  // different ids.
  expect(identities.size).toBe(1)
})

test.each([
  ['the nickname', 1, 1],
  ['the true name', 6, 0],
])(
  'who answers under %s below an own anonymous post is shown as its author: %s',
  async (_which, username_type, shown) => {
    startHost()
    const { comment } = await addCmtApi({ gid: 51307, text: '谢谢大家', username_type })
    // A mark on an answer under the true name would tie that name to the anonymous post.
    expect(comment?.is_feed_author).toBe(shown)
  },
)

/** By what the app knows whoever wrote under the nickname, wherever that stands in a reply. */
function writersIn(value: unknown): string[] {
  if (!value || typeof value !== 'object') return []
  const { name, author_info, empid } = value as { name?: string; author_info?: { name?: string }; empid?: string }
  // The nickname may stand on the object itself or in its author_info.
  const own = empid && [name, author_info?.name].includes(nickname) ? [empid] : []
  return [...own, ...Object.values(value).flatMap(writersIn)]
}
