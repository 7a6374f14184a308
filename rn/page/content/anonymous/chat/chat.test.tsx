/*
 * Tests the chat list and the chat room through opened pages, and the store and withNewest
 * directly. The page tests cover writing, refusal and blocking as the member sees them. The store
 * tests cover late answers, the making of a room and the loading of older pages. Several rest on
 * the `answer` hook, which can record a reply, hold it back or change it before the app gets it.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { chatRoomChanged } from '@/page/content/anonymous/chat/chatRoomChanged'
import { NicknameChatRoomStore } from '@/page/content/anonymous/chat/NicknameChatRoomStore'
import { withNewest } from '@/page/content/anonymous/chat/withNewest'
import { veil } from '../../../../../sandbox/world/gossip/veil'

testDamagedReplies('get_chat_list', answer => openPage('NicknameChatList', { answer }))
testDamagedReplies('get_chat_detail', answer => openPage('NicknameChatRoom?room_id=91001', { answer }))

// A test's patience begins with the board.
beforeEach(async () => void (await import('@/page/content/comment/input/KeyboardBoard')))

const input = (page: OpenedPage) => page.findByLabelText('评论', { selector: 'textarea' })

/**
 * The foot's placeholder opens the panel, and the textarea exists only some time after that, so it
 * is awaited.
 */
async function write(page: OpenedPage, text: string) {
  fireEvent.click(await page.findByText('写小纸条'))
  fireEvent.change(await input(page), { target: { value: text } })
  fireEvent.click(page.getByText('发送'))
}

test('from the menu of a comment two write to each other, and neither learns who the other is', async () => {
  const replies: string[] = []
  const comments = await openPage('GossipCommentLevel1Page?id=51307', {
    account: 'recruiter',
    answer(path, reply) {
      // Kept as JSON, so that one pattern can search whole replies, including fields that no page
      // shows.
      if (path.includes('nickname_chat')) replies.push(JSON.stringify(reply))
      return reply
    },
  })
  const comment = await comments.findByText('灰色，因为功能砍了。', { exact: false })
  fireEvent.mouseDown(comment, { button: 0 })
  const entry = await comments.findByText('小纸条')
  fireEvent.mouseUp(comment)
  fireEvent.click(entry)

  const room = await comments.openTop()
  await room.findByText('爱喝美式的鲸鱼')
  // Markup in a message must appear letter for letter, since MessageRow turns nothing but known
  // faces into something else.
  expect(await room.findByText('<dref t="b">重点</dref> 是不是这样写就能加粗？')).toBeTruthy()
  comments.host.open('NicknameChatList')
  const list = await comments.openTop()
  await list.findByText('爱喝美式的鲸鱼')
  await write(room, '后来用了什么颜色？[微笑]')
  // The room draws the bracketed face as an image, so its text ends before it; the list shows the
  // words as they were sent.
  expect(await room.findByText('后来用了什么颜色？')).toBeTruthy()
  expect(await list.findByText('后来用了什么颜色？[微笑]')).toBeTruthy()
  // Keeps the next check from passing on an almost empty record.
  expect(replies.length).toBeGreaterThan(3)
  expect(replies.join()).not.toMatch(/林晚|(?<!\d)100[13](?!\d)/)
})

test('who is refused keeps the text, and can write no more', async () => {
  const page = await openPage('NicknameChatRoom?room_id=91002')
  await write(page, '在吗')
  // The refusal comes back as a ret of 2, which brings up the toast and makes sendText return
  // false, so the input keeps its text.
  await expect.poll(() => page.host.overlays.toast?.text).toBe('对方暂时不收你的小纸条')
  expect(await input(page)).toHaveProperty('value', '在吗')
  fireEvent.click(page.getByLabelText('收起评论'))
  expect(await page.findByText('对方暂时不收你的小纸条')).toBeTruthy()
  expect(page.queryByText('写小纸条')).toBeNull()
})

test('somebody who was blocked stays so until that is taken back', async () => {
  const page = await openPage('NicknameChatRoom?room_id=91001')
  fireEvent.click(await page.findByLabelText('更多'))
  fireEvent.click(await page.findByText('屏蔽'))
  await page.findByText('你已屏蔽对方')
  // A second page has a store of its own, so the block it shows must come from the server's
  // answer.
  page.host.open('NicknameChatRoom?room_id=91001')
  const again = await page.openTop()
  fireEvent.click(await again.findByText('解除屏蔽'))
  expect(await again.findByText('写小纸条')).toBeTruthy()
})

test('what the member does while an answer is on its way outlives it', async () => {
  let late: Promise<void> | undefined
  let arrive = () => {}
  const list = await openPage('NicknameChatList', {
    async answer(path, reply) {
      // While `late` is unset the first answers pass. Afterwards list and detail wait, but the
      // deletion and the block go through at once.
      if (!late || !/get_chat_(list|detail)/.test(path)) return reply
      await late
      const { data } = reply as { data: { list?: object[] } }
      data.list?.unshift({ room_id: 1, name: '刚来的' })
      return reply
    },
  })
  await list.findByText('茶凉了再说')
  const room = new NicknameChatRoomStore()
  await room.getPageData(91002)
  late = new Promise(resolve => (arrive = resolve))
  // Started before the block changes. On arrival the store sees that isBlocked is no longer what
  // it was when asking, and drops the answer.
  const refreshed = room.refresh()
  // A room that the list does not have makes it ask again.
  chatRoomChanged.send({ room_id: 1 })
  fireEvent.click(list.getAllByText('删除')[0] as Element)
  await room.changeBlockReq()
  await expect.poll(() => list.queryByText('茶凉了再说')).toBeNull()
  arrive()
  await refreshed
  expect(room.isBlockedByMe).toBe(true)
  await list.findByText('刚来的')
  // The held answer was asked for before the deletion, yet it must not bring the deleted chat
  // back.
  expect(list.queryByText('茶凉了再说')).toBeNull()
})

test('the first message makes the room that is opened from then on', async () => {
  startHost({ account: 'paying' })
  const { empid } = veil('水豚')
  const first = new NicknameChatRoomStore()
  await first.enter({ empid })
  expect(first).toMatchObject({ pageStatus: 'success', receiverName: '水豚', room_id: 0, msgList: [] })
  // One after the other: the first goes out without a room and its answer sets room_id, which the
  // second then uses.
  for (const text of ['你好', '请问一下']) await first.sendMsg({ text })
  const next = new NicknameChatRoomStore()
  await next.enter({ empid })
  // Newest first, and exactly two: toMatchObject also compares the length of arrays.
  const msgList = [{ content: '请问一下', is_me: 1, name: '半糖去冰' }, { content: '你好' }]
  expect(next).toMatchObject({ room_id: first.room_id, msgList })
})

test('older messages come until there are none', async () => {
  const { log } = startHost()
  const asked = () => log.entries.filter(({ title }) => title.includes('get_chat_detail')).length
  const store = new NicknameChatRoomStore()
  await store.getPageData(91001)
  expect(store.msgList).toHaveLength(10)
  // The first call sets moreStatus to 'loading' before it waits, so the second returns at once and
  // 10 messages become 20, not 30.
  await Promise.all([store.loadHistoryMsg(), store.loadHistoryMsg()])
  expect(store.msgList).toHaveLength(20)
  // Two of these calls bring the list to 40 and startId to -1; the other two return without
  // asking. With the opening page and the one above, that makes four requests.
  for (let page = 0; page < 4; page++) await store.loadHistoryMsg()
  expect(store).toMatchObject({ startId: -1, moreStatus: 'success', msgList: { length: 40 } })
  expect(asked()).toBe(4)
})

test('a first page asked anew joins the messages that are here', () => {
  const say = (content: string) => ({ content, crtime: '1月2日 10:00', is_me: 0 })
  const [four, three, two, one] = [say('4'), say('3'), say('2'), say('1')]
  const list = [four, three, two, one]
  const five = { content: '5', crtime: '1月2日 10:01', is_me: 1 }
  // The fresh page overlaps at 4 and 3: 5 joins at the head, 4 takes its new read mark, and 2 and
  // 1 stay although the page lacks them.
  expect(withNewest(list, [{ ...five }, { ...four, read: 1 }, { ...three }])).toEqual([
    five,
    { ...four, read: 1 },
    three,
    two,
    one,
  ])
  const strange = [five]
  // With no overlap the fresh page itself comes back. The store's refresh compares by identity to
  // know that it must also take over the new startId.
  expect(withNewest(list, strange)).toBe(strange)
})
