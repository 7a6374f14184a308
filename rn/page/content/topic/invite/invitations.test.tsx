/*
 * Opens the invitation pages against a test host and follows taps through to the page that ends up
 * in front. It also runs both list endpoints through testDamagedReplies, with a function that
 * opens the page showing the list in question.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test('an invitation leads to its topic', async () => {
  const page = await openPage('CommunityNoticeInvite?fr=community_notice')
  const [invitation] = await page.findAllByText('做减法')
  // findAllByText rejects when nothing matches, so the first element exists and the cast holds.
  fireEvent.click(invitation as Element)
  await expect
    .poll(() => page.host.pages.front?.req)
    .toMatchObject({ component: 'GlobalTopicDetailPage', query: { id: '15' } })
  // Matching against an array of one also proves that the show was recorded exactly once.
  const shows = page.host.log.entries.filter(({ title }) => title === 'community_notice_sublist.invite.show')
  expect(shows).toMatchObject([{ detail: { fr: 'community_notice' } }])
})

test('the centre has invitations, topics and campaigns', async () => {
  const page = await openPage('InviteCentrePage')
  await page.findAllByText('邀请你参与讨论')
  fireEvent.click(page.getByText('活动专区'))
  fireEvent.click(await page.findByText('每天一句工作笔记'))
  await expect.poll(() => page.host.pages.front?.req.query).toMatchObject({ id: '33' })
})

testDamagedReplies('get_invite_messages', answer => openPage('CommunityNoticeInvite', { answer }))
// Campaigns lie behind a tab, so it has to be pressed before the page is handed back.
testDamagedReplies('activity/list', async answer => {
  const page = await openPage('InviteCentrePage', { answer })
  fireEvent.click(page.getByText('活动专区'))
  return page
})
