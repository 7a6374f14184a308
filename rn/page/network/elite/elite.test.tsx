/*
 * Runs the elite page against a sample host and checks where its buttons lead for a member who
 * pays and for one who does not. The tests tap a text, then wait until the host has the expected
 * page in front. The last call puts the page through the shared checks for damaged replies.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const openElite = (account: 'member' | 'paying') => openPage('NetworkElite?fr=tab', { account })

test('who does not pay is offered to, at the first person and above the list', async () => {
  const page = await openElite('member')
  // The first text belongs to the banner, the second to the cards, where it occurs once per
  // person; hence the first match is taken.
  for (const offer of ['去开通', '极速联系']) {
    const [button] = await page.findAllByText(offer)
    fireEvent.click(button as HTMLElement)
    await expect.poll(() => page.host.pages.front?.target).toBe('MemberPayPop')
    expect(page.host.pages.front?.req.query).toMatchObject({ target_mem_id: '3', fr: 'tab' })
    // Without closing, the page from the first round would still be in front and would satisfy the
    // second round's check by itself.
    page.host.pages.close()
    passTime(1000)
  }
})

test('a paying member writes at once, and the button becomes the chat', async () => {
  const page = await openElite('paying')
  fireEvent.click((await page.findAllByText('极速联系'))[0] as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_chat?u2=1101&from=elite_network')
  // Opening the chat alone must not change the button. Only the host's news that the message was
  // sent, for the same 1101, sets `is_fc` on that card.
  expect(page.queryByText('发消息')).toBeNull()
  page.host.raise('action.to.webview', { action: 'member_uh_chat_send_success', data: { u2: 1101 } })
  await page.findByText('发消息')
})

test('the rights of a member open over the list, and lead to the rules', async () => {
  const page = await openElite('paying')
  fireEvent.click(await page.findByText('查看权益'))
  const rights = await page.openTop()
  fireEvent.click(await rights.findByText('查看详细规则'))
  await expect.poll(() => page.host.pages.front?.target).toContain('rich-text/elite_network')
})

testDamagedReplies('network/elite', answer => openPage('NetworkElite', { answer }))
