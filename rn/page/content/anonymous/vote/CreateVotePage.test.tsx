/*
 * Tests the vote page from the outside: fields are filled by their labels, buttons are tapped, and
 * the results are read from the screen, the toast and the log of the test host. The cases follow
 * the two ways a vote can leave, as a post of its own or as a broadcast to the page that asked for
 * it, and then the ways it can fail. They rely on the page starting with two empty options.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const type = (page: OpenedPage, label: string, value: string) =>
  fireEvent.change(page.getByLabelText(label), { target: { value } })

/** Writes a vote that lacks nothing. */
function write(page: OpenedPage, options = 2) {
  type(page, '投票主题', '年会吃什么')
  for (let option = 1; option <= options; option++) {
    // The page opens with two options, so the button is tapped from the third on. For four options
    // that makes two taps.
    if (option > 2) fireEvent.click(page.getByText('添加选项'))
    type(page, `选项${option}`, `第${option}桌`)
  }
}

/**
 * Matches a part of the title, so one helper finds requests, broadcasts and toasts alike.
 */
const asked = ({ host }: OpenedPage, path: string) => host.log.entries.filter(({ title }) => title.includes(path))

test('a vote with ten options that is published at once stands on top of its circle, once', async () => {
  const writers: unknown[] = []
  const circle = await openPage('CompanyCircle', {
    broadcasts: 'twice',
    answer(path, reply) {
      // Notes the author of the reply to each publish request; the length of the list thus tells
      // how many posts were made.
      if (path.includes('gossip/v3/publish')) writers.push(Object(reply).gossip.author_info.name)
      return reply
    },
  })
  const first = await circle.findByText('该帖正在公投，结果公布前请理性讨论')
  // publish_react_id names the circle page, so that the news of the post can be tied to the page
  // that opened the editor.
  circle.host.open(`CreateVotePage?webcid=302&auto_publish_vote=1&publish_react_id=${circle.react_id}`)
  const page = await circle.openTop()
  await page.findByText('创建投票')
  write(page, 10)
  // Ten is the most a vote may have, and with the tenth option the button for adding disappears.
  expect(page.queryByText('添加选项')).toBeNull()
  fireEvent.click(page.getByLabelText('允许多选'))
  // Nobody asks for a name here: the page says which one it is.
  await page.findByText('以“爱喝美式的鲸鱼”发布')
  const button = page.getByText('创建')
  // Two taps in a row must lead to a single post; the list of writers further down would otherwise
  // hold two names.
  fireEvent.click(button)
  fireEvent.click(button)

  const [option, ...others] = await circle.findAllByText('第1桌')
  expect(others).toEqual([])
  // The flag means that the older post comes after the new one in the document, so the new one
  // stands above it.
  expect(option?.compareDocumentPosition(first)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)
  expect(circle.getByText('查看全部10个选项')).toBeTruthy()
  expect(circle.getByText('年会吃什么[多选]')).toBeTruthy()
  expect(writers).toEqual(['爱喝美式的鲸鱼'])
  await expect.poll(() => circle.host.pages.front?.react_id).toBe(circle.react_id)
})

test('the editor that asked for a vote gets it with its number', async () => {
  const page = await openPage('CreateVotePage?webcid=302')
  write(page, 4)
  // A double tap: the next option has moved up under the finger.
  for (let tap = 0; tap < 2; tap++) fireEvent.click(page.getByLabelText('删除选项2'))
  fireEvent.click(page.getByLabelText('允许直接查看结果'))
  fireEvent.click(page.getByText('创建'))
  // Without auto_publish_vote no post is made; the vote leaves as a broadcast that carries its
  // number and its content.
  await expect.poll(() => asked(page, 'broadcast_vote_update')).toHaveLength(1)
  const [told] = asked(page, 'broadcast_vote_update')
  // Four options were written. The first tap removes 第2桌 and 第3桌 becomes option 2; the second tap
  // falls within the throttle of 500 ms and must not remove that one as well.
  expect(JSON.stringify(told)).toContain('第3桌')
  expect(JSON.stringify(told)).not.toContain('第2桌')
})

/**
 * Answers with an error where the path matches and passes other replies through, so a test can let
 * the vote succeed and the post fail.
 */
const refused = (path: string): TestSwitches => ({
  answer: (asked, reply) =>
    asked.includes(path) ? { result: 'error', error_code: 9, error_msg: '歇一会儿再发' } : reply,
})

test.each<[string, TestSwitches, string | RegExp]>([
  ['refuses the vote', refused('create_vote'), '歇一会儿再发'],
  ['refuses the post', refused('gossip/v3/publish'), '歇一会儿再发'],
  ['cannot be reached', { mood: 'offline' }, /网络/],
])('where the server %s, the member reads why and all that was typed stays', async (_, switches, words) => {
  const page = await openPage('CreateVotePage?webcid=302&auto_publish_vote=1', switches)
  write(page)
  fireEvent.click(page.getByText('创建'))
  await expect.poll(() => page.host.overlays.toast?.text).toMatch(words)
  expect(page.getByDisplayValue('年会吃什么')).toBeTruthy()
  expect(page.getByDisplayValue('第2桌')).toBeTruthy()
  // The vote page is still in front: a failed send must not close it, or the typed text would be
  // lost.
  expect(page.host.pages.front?.react_id).toBe(page.react_id)
})

test('a vote whose post was refused is created once, until it is changed', async () => {
  const page = await openPage('CreateVotePage?webcid=302&auto_publish_vote=1', refused('gossip/v3/publish'))
  write(page)
  // Taps once, waits until the given number of publish requests and refusals has been logged, and
  // returns how many votes have been created so far. The number of tries is a running total, not
  // one per call.
  const publish = async (tries: number) => {
    fireEvent.click(page.getByText('创建'))
    await expect.poll(() => asked(page, 'gossip/v3/publish').length).toBe(tries)
    // The button is busy until the refusal has been told.
    await expect.poll(() => asked(page, 'toast').length).toBe(tries)
    return asked(page, 'create_vote').length
  }
  // The first try creates the vote and the second reuses it, so the total stays 1. After option 2
  // has changed, the content differs from what was kept, and the third try creates a second vote.
  expect(await publish(1)).toBe(1)
  expect(await publish(2)).toBe(1)
  type(page, '选项2', '外卖')
  expect(await publish(3)).toBe(2)
})

test.each([
  ['', '有', '请输入投票标题'],
  ['有', '', '请完善投票内容'],
])('a vote with the subject "%s" and the option "%s" is not sent: %s', async (subject, option, words) => {
  const page = await openPage('CreateVotePage?webcid=302')
  type(page, '投票主题', subject)
  type(page, '选项1', option)
  fireEvent.click(page.getByText('创建'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe(words)
  // The check of the draft comes before any request, so nothing may be logged for create_vote.
  expect(asked(page, 'create_vote')).toEqual([])
})
