/*
 * Runs both contact buttons on a test host and checks that a contact made in one place shows in
 * every list. The first test follows a greeting and a fast contact until both buttons of a person
 * open the chat; the second has a greeting refused and checks that the typed words survive. Labels
 * are read in drawing order, so each person gives a pair: direct chat, then fast contact.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { DirectChatButton } from '@/page/network/chat/DirectChatButton'
import { FastContactButton } from '@/page/network/chat/FastContactButton'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const stranger: ContactCardData = { id: 1101, is_fc: 0, is_send_direct_chat: false }

const Ways = ({ contact }: { contact: ContactCardData }) => (
  <>
    <DirectChatButton contact={contact} />
    <FastContactButton contact={contact} />
  </>
)

/** Two lists with the same person, and somebody else. */
const openLists = () =>
  openPage(
    <>
      <Ways contact={stranger} />
      <Ways contact={{ ...stranger }} />
      <Ways contact={{ ...stranger, id: 1102 }} />
    </>,
  )

const labelsOf = (page: Awaited<ReturnType<typeof openPage>>) =>
  page.getAllByRole('button').map(button => button.getAttribute('aria-label'))

test('whoever was written to is in a chat, in every list', async () => {
  const page = await openLists()
  fireEvent.click(page.getAllByLabelText('打招呼')[0] as HTMLElement)
  const input = await page.openTop()
  const send = await input.findByText('发送')
  fireEvent.click(send)
  // A second press straight after the first must not upset the result: one page is left, and only
  // the buttons of 1101 change.
  fireEvent.click(send)
  await expect.poll(() => page.host.pages.pages.length).toBe(1)
  await expect.poll(() => labelsOf(page)).toEqual(['发消息', '极速联系', '发消息', '极速联系', '打招呼', '极速联系'])

  // Index 1 is the copy in the second list, so the change expected below has to reach the first
  // list too.
  const fast = page.getAllByLabelText('极速联系')[1] as HTMLElement
  fireEvent.click(fast)
  fireEvent.click(fast)
  await expect.poll(() => page.host.pages.front?.target).toMatch(/uh_chat\?u2=1101&from=fc_search&component_project=rn/)
  // Two presses in a row are to count as one click, in keeping with the pressThrottle of the
  // shared button.
  expect(page.host.log.entries.filter(({ title }) => title === 'fast_contact_click')).toHaveLength(1)
  page.host.pages.close()
  // The id arrives here as the text '1101' while the card holds the number 1101; the two must
  // still match.
  page.host.raise('action.to.webview', { action: 'member_uh_chat_send_success', data: { u2: '1101' } })
  await expect.poll(() => labelsOf(page)).toEqual(['发消息', '发消息', '发消息', '发消息', '打招呼', '极速联系'])

  // A touchable takes its new press a moment after it is drawn.
  await hostAnswers()
  // The first two are the direct and the fast button of the first list, so both kinds are shown to
  // open the same chat.
  for (const button of page.getAllByLabelText('发消息').slice(0, 2)) fireEvent.click(button)
  const chats = () => page.host.log.entries.filter(({ title }) => title === 'chat').map(({ detail }) => detail)
  await expect.poll(chats).toEqual([
    [null, '1101', false, null, false],
    [null, '1101', false, null, false],
  ])
})

test('a greeting that is refused stays to be changed, and is not lost by a tap beside it', async () => {
  const page = await openLists()
  const greet = () => {
    fireEvent.click(page.getAllByLabelText('打招呼')[0] as HTMLElement)
    return page.openTop()
  }
  // This greeting goes through and turns the buttons of 1101, so the next greet() finds 1102
  // behind the first 打招呼.
  fireEvent.click(await (await greet()).findByText('发送'))
  await expect.poll(() => page.host.pages.pages.length).toBe(1)

  const input = await greet()
  const field = await input.findByRole<HTMLTextAreaElement>('textbox')
  fireEvent.change(field, { target: { value: '你好，想请教一下' } })
  fireEvent.click(input.getByText('发送'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('立即沟通余额不足')
  // The text differs from the template by now, so closing the sheet brings up a dialog first, and
  // the field keeps its words.
  fireEvent.click(input.getByLabelText('关闭弹窗'))
  await expect.poll(() => page.host.overlays.shown.map(({ kind }) => kind)).toEqual(['dialog'])
  expect(field.value).toBe('你好，想请教一下')
})
