/*
 * Drives the whole board against a simulated host: openBoard renders a small page, and its helpers
 * type, press, send and answer what the host lays over the page. The tests then look at what a
 * page would notice: the panel states asked for, the calls to sendComment, the toasts and the text
 * left in the field. Boards opened with the default cacheKey share one draft, which is how a test
 * checks what outlives a closed board.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostAnswers } from '@test/hostAnswers'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { tapAt } from '@test/tapAt'
import { act, cleanup, fireEvent } from '@testing-library/react'
import { createRef, type Ref, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { expect, test, vi } from 'vitest'
import { kel_post } from '@/core/request/kel_get'
import type { BoardProps, PanelStatus } from '@/page/content/comment/input/BoardProps'
import { ChatBtn } from '@/page/content/comment/input/ChatBtn'
import KeyboardPanel, {
  KEYBOARD_AVOIDANCE_MODE,
  type KeyboardPanelHandle,
} from '@/page/content/comment/input/KeyboardPanel'
import { maxTextLength } from '@/page/content/comment/input/useCommentSend'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import type { Overlay } from '../../../../../sandbox/host/native/Overlay'

interface Options extends Partial<BoardProps> {
  cacheKey?: string
}

/**
 * Two names are marked as default at once. The board has to settle on the first, 林晚, and a new
 * choice has to clear both marks.
 */
const names = [
  { username_type: 6, display_name: '林晚', is_default: 1 },
  { username_type: 3, display_name: '澄海科技员工', is_default: 0 },
  { username_type: 1, display_name: '拿铁', is_default: 1 },
]

/**
 * asked collects the states that the board itself requests, in order; the page's own button sets
 * the status directly and leaves no entry.
 */
interface CommentedProps extends Options {
  handle: Ref<KeyboardPanelHandle>
  asked: PanelStatus[]
}

/** A page that opens the board at once, and again at its button. */
function Commented({ handle, asked, ...given }: CommentedProps) {
  // Starting at 'text' opens the board with the first render, so no test has to press the button
  // first.
  const [status, setStatus] = useState<PanelStatus>('text')
  const [userNames, setUserNames] = useState<readonly CommentUserName[]>(names)
  const change = (next: PanelStatus) => {
    asked.push(next)
    setStatus(next)
  }
  return (
    <>
      <button type="button" onClick={() => setStatus('text')}>
        写评论
      </button>
      <KeyboardPanel
        ref={handle}
        cacheKey="post_1"
        visibleStatus={status}
        changePanelVisible={change}
        commentUserNames={userNames}
        onUserNameChange={setUserNames}
        sendComment={async input => input}
        {...given}
      />
    </>
  )
}

/**
 * Opens a page with its board and returns the helpers. It resolves once the field is there, though
 * the stored draft may still be loading; a test that depends on the draft polls for it or awaits
 * hostAnswers.
 */
async function openBoard(given: Options = {}, switches?: TestSwitches) {
  // A test's patience begins with the board.
  await import('@/page/content/comment/input/KeyboardBoard')
  const asked: PanelStatus[] = []
  // given is spread after this spy, so a sendComment passed in by a test replaces it, and
  // board.sendComment then records nothing.
  const sendComment = vi.fn(async (_input: CommentSendInput): Promise<unknown> => ({ comment: { id: 7 } }))
  const handle = createRef<KeyboardPanelHandle>()
  const page = await openPage(<Commented {...{ handle, asked, sendComment, ...given }} />, switches)
  // Gives null while the board is closed. That is why text() is undefined for a closed board and
  // '' for an open, empty one.
  const field = () => page.queryByLabelText('评论') as HTMLTextAreaElement | null
  await page.findByLabelText('评论')
  const calls = (name: string) =>
    page.host.log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)
  const press = (label: string | RegExp) => fireEvent.click(page.getByRole('button', { name: label }))
  return {
    page,
    host: page.host,
    handle,
    asked,
    sendComment,
    calls,
    press,
    text: () => field()?.value,
    type: (value: string) => fireEvent.change(field() as Element, { target: { value } }),
    // Presses send and waits until one more progress dialog has been dismissed, which happens
    // after a failure as well as a success. A comment turned down before the dialog opens would
    // leave this waiting, so such cases use press('发送') instead.
    async send() {
      const before = calls('dismiss_progress_dialog').length
      press('发送')
      await expect.poll(() => calls('dismiss_progress_dialog')).toHaveLength(before + 1)
    },
    /** What the host has shown over the page, answered. */
    async answer<Kind extends Overlay['kind']>(kind: Kind, answer: (overlay: Overlay & { kind: Kind }) => void) {
      // The overlay opened last is on top and is the one answered. Polling for its kind is needed
      // because a press reaches the host only after some asynchronous steps.
      const top = () => page.host.overlays.shown.at(-1)
      await expect.poll(() => top()?.kind).toBe(kind)
      const overlay = top() as Overlay & { kind: Kind }
      // The answer runs inside act so that the state changes it causes are drawn before the test
      // goes on. The 500 ms afterwards let the board settle, as a change of visibleStatus starts
      // that wait anew.
      await act(async () => page.host.overlays.close(overlay, () => answer(overlay)))
      passTime(500)
    },
  }
}

/** What the board asks at its start has come. */

const typed = '早会改成了文字'

/** It is reported to the developers alone. */
function slip(): Promise<never> {
  // Silences the report that this slip is expected to cause, so it does not clutter the output.
  vi.spyOn(console, 'error').mockReturnValue()
  return Promise.reject(new TypeError('undefined is not a function'))
}

// Each row gives a label, the options, the toasts expected and, where needed, the host's mood. An
// object's msg or a plain string is shown as it is, an empty object gives the general network
// message, and a number or a programming error shows nothing. Resolving with false or undefined
// counts as not sent, too.
test.each<[string, Options, string[], TestSwitches?]>([
  ['a refusal', { sendComment: () => Promise.reject({ msg: '评论太频繁' }) }, ['评论太频繁']],
  ['a text', { sendComment: () => Promise.reject('内容不合规') }, ['内容不合规']],
  ['a record without words', { sendComment: () => Promise.reject({}) }, ['网络错误']],
  ['a number', { sendComment: () => Promise.reject(3) }, []],
  [
    'a lost connection',
    { sendComment: () => kel_post('feed/v5/addcmt', {}) },
    ['网络连接失败，请检查网络'],
    { mood: 'offline' },
  ],
  ['an expired login', { sendComment: () => kel_post('feed/v5/addcmt', {}) }, [], { mood: 'expired' }],
  ["another page's board", { sendComment: async () => false }, []],
  ['no reply', { sendComment: async () => undefined }, []],
  ['a guard', { beforeSend: async () => false }, []],
  ['a slip in the code', { sendComment: slip }, []],
  ['a failed guard', { beforeSend: () => Promise.reject(new Error('x')) }, []],
])('a comment that is not sent stays as it is, and can be sent again: %s', async (_what, given, told, switches) => {
  const onSendSuccess = vi.fn()
  const board = await openBoard({ ...given, onSendSuccess }, switches)
  board.type(typed)
  await board.send()
  // The empty last list means that the board never asked to close, so the member still has the
  // text in view.
  expect([board.calls('toast'), board.text(), board.asked]).toEqual([told.map(text => [text]), typed, []])

  // Another full round proves that the failure did not leave the sending locked.
  await board.send()
  expect(onSendSuccess).not.toHaveBeenCalled()
})

// cleanup unmounts the page, and it is the unmounting that makes the board keep its draft. The
// second board has the same cacheKey and so finds the text.
test('what was written is there when the page and the app are opened again; what was sent is not', async () => {
  const first = await openBoard()
  first.type(typed)
  cleanup()
  const second = await openBoard()
  await expect.poll(second.text).toBe(typed)

  await second.send()
  // Compares the complete input, so an added or renamed field shows up here. Mentions travel as a
  // JSON string, '{}' when there are none, and the chosen name is the second argument.
  expect(second.sendComment.mock.calls).toEqual([
    [
      {
        react_id: second.page.react_id,
        text: typed,
        pic_ids: '',
        inputImgUri: '',
        at_user_info: '{}',
        auto_spread: 0,
      },
      names[0],
    ],
  ])
  // A successful send asks for 'none' once. The field is gone with the board, hence undefined;
  // after reopening it is there and empty.
  expect([second.asked, second.text()]).toEqual([['none'], undefined])
  second.press('写评论')
  expect(second.text()).toBe('')

  const third = await openBoard()
  // A field is empty before its draft has loaded, so without this wait the check would pass even
  // if the sent text had been kept.
  await hostAnswers()
  expect(third.text()).toBe('')
})

test('a second tap, a closed page and a text written meanwhile: one comment goes out, the new text stays', async () => {
  // Keeps the reply in the test's hand, so that presses and typing can be placed between the
  // request and its answer.
  let answer: (reply: unknown) => void = () => {}
  const sendComment = vi.fn(() => new Promise<unknown>(resolve => (answer = resolve)))
  const board = await openBoard({ sendComment })
  board.type(typed)
  board.press('发送')
  board.press('发送')
  await expect.poll(() => sendComment.mock.calls.length).toBe(1)
  // The first comment is still on its way, so this press must not send. The text typed next
  // differs from the one sent, and the success that follows may not clear it.
  board.press('发送')
  board.type('还有一句')
  await act(async () => answer({}))
  expect(sendComment).toHaveBeenCalledTimes(1)
  board.press('写评论')
  expect(board.text()).toBe('还有一句')

  board.press('发送')
  await expect.poll(() => sendComment.mock.calls.length).toBe(2)
  // The page is gone before the reply comes. The draft must still be emptied, or the next board
  // would offer a comment that has already been sent.
  cleanup()
  await act(async () => answer({}))
  const next = await openBoard()
  await hostAnswers()
  expect(next.text()).toBe('')
})

// The tap that is held back is made with tapAt. Clicks from press get through right after an
// opening, which other tests rely on, so press could not show this.
test('the other half of the double tap that opens the board does not send what was written before', async () => {
  const board = await openBoard()
  board.type(typed)
  board.press('收起评论')
  board.press('写评论')
  tapAt(board.page.getByText('发送'))
  await hostRests()
  // No progress dialog means that sending never began. Once 500 ms have passed, the same tap
  // counts and the comment goes out.
  expect([board.calls('show_progress_dialog'), board.text()]).toEqual([[], typed])
  passTime(500)
  tapAt(board.page.getByText('发送'))
  await expect.poll(() => board.sendComment.mock.calls.length).toBe(1)
})

// Picking asks for 'pause' and closing for 'none'. A late picture must not add a 'text' after
// these, but it still reaches the draft and is shown at the next opening.
test('a picture is asked for once, and one that comes late opens no board that was closed', async () => {
  const board = await openBoard()
  board.press('图片')
  board.press('图片')
  await expect.poll(() => board.host.overlays.shown).toHaveLength(1)
  board.press('收起评论')
  await board.answer('gallery', gallery => gallery.onPick(['/photos/1.jpg']))
  await hostRests()
  expect([board.text(), board.asked]).toEqual([undefined, ['pause', 'none']])
  board.press('写评论')
  await board.page.findByLabelText('已选图片')
})

// The spy replaces the page's own setter, so the names in the page never change; the list closes
// because the board closes it, not because new names arrive.
test('under another name the text stays, and only that name is chosen', async () => {
  const onUserNameChange = vi.fn()
  const board = await openBoard({ onUserNameChange, trackArgs: { content_id: '9' } })
  board.type(typed)
  board.press('评论身份：林晚')
  fireEvent.click(board.page.getByRole('radio', { name: /澄海科技员工/ }))
  expect(onUserNameChange).toHaveBeenCalledWith(names.map((name, at) => ({ ...name, is_default: at === 1 ? 1 : 0 })))
  expect([board.text(), board.page.queryByRole('radio')]).toEqual([typed, null])
})

// Follows one comment through a mention, a picture, a second visit to the gallery that is
// cancelled, a failed upload and a send that works.
test('a picture and mentions go with the text; a failed upload keeps them', async () => {
  const board = await openBoard({ trackArgs: { content_id: '9' } })
  board.type('看看 ')
  board.press('提到')
  await board.answer('finder', finder => finder.find('')[0]?.onPress?.())
  // The mention puts a space after the name, which the pattern requires. The text sent later ends
  // with the name itself, so the space is trimmed on the way out.
  const name = /看看 @(.+) $/.exec(board.text() ?? '')?.[1] ?? ''
  expect(name).not.toBe('')
  board.press('图片')
  await board.answer('gallery', gallery => gallery.onPick(['/photos/1.jpg']))
  await board.page.findByLabelText('已选图片')
  board.press('图片')
  await board.answer('gallery', gallery => gallery.onCancel?.())
  // Each tool asks for 'pause' while the host is in front and for 'text' afterwards, also when the
  // gallery is cancelled. The cancelling leaves the earlier picture in place.
  expect(board.asked).toEqual(['pause', 'text', 'pause', 'text', 'pause', 'text'])
  expect(board.calls('comment_pub_board_click')).toEqual(
    ['at_person', 'add_picture', 'add_picture'].map(click_area => ({ content_id: '9', click_area })),
  )

  // The upload comes before sendComment: when it fails, only the toast appears and sendComment is
  // not called. Text, mention and picture are still there for the next attempt.
  board.host.switches.mood = 'failing'
  await board.send()
  expect([board.calls('toast'), board.sendComment.mock.calls]).toEqual([[['图片上传失败']], []])
  board.host.switches.mood = 'normal'
  await board.send()
  const [sent] = board.sendComment.mock.calls[0] ?? []
  expect(sent).toMatchObject({ text: `看看 @${name}`, pic_ids: '/photos/1.jpg', inputImgUri: '/photos/1.jpg' })
  expect(JSON.parse(sent?.at_user_info ?? '')).toEqual({
    [name]: [{ id: expect.stringMatching(/^kt-/), ktid: expect.anything(), name, type: 'user' }],
  })
})

// Without the newer selector the ids arrive as plain strings instead of records. Picking the same
// person twice gives one name with two ids under it.
test('an older host mentions by its own list; one without lists does nothing', async () => {
  const older = await openBoard({}, { without: ['showAtSelectorV2'] })
  for (const _ of [1, 2]) {
    older.press('提到')
    await older.answer('finder', finder => finder.find('')[0]?.onPress?.())
  }
  await older.send()
  const mentioned = JSON.parse(older.sendComment.mock.calls[0]?.[0].at_user_info ?? '')
  expect(Object.values(mentioned)).toEqual([[expect.stringMatching(/^kt-/), expect.stringMatching(/^kt-/)]])

  // With no selector and no picker the board may not ask for 'pause', since nothing would ever
  // bring it back to 'text'.
  const bare = await openBoard({}, { without: ['showAtSelectorV2', 'showAtSelector', 'pickImage'] })
  bare.press('提到')
  bare.press('图片')
  expect([bare.text(), bare.asked]).toEqual(['', []])
})

// The first press has neither text nor score and only brings up emptyTip. With four stars and no
// text, the comment gets a sentence made from the score. The score outlasts that send: the second
// comment carries 4 without another choice.
test('a score alone is a comment; without one the board says what is missing', async () => {
  const board = await openBoard({ showScoreRating: true, emptyTip: '请先评分' })
  board.press('发送')
  fireEvent.click(board.page.getByRole('radio', { name: '4 星' }))
  await board.send()
  expect(board.calls('toast')).toEqual([['请先评分']])
  board.press('写评论')
  board.type(typed)
  await board.send()
  expect(board.sendComment.mock.calls.map(([input]) => input)).toMatchObject([
    { text: '给出了4分的评分', score: 4 },
    { text: typed, score: 4 },
  ])
})

// Each row gives the text, the toasts and how often sendComment is called. The limit is inclusive:
// exactly maxTextLength characters are sent, and one more is refused with the surplus of 1 in the
// message.
test.each([
  [' ', ['评论不能为空'], 0],
  ['长'.repeat(maxTextLength), [], 1],
  [`${'长'.repeat(maxTextLength)}了`, ['字数太长，已超出1字'], 0],
])('texts that are too short or too long stay', async (text, told, times) => {
  const board = await openBoard()
  board.type(text)
  board.press('发送')
  await expect.poll(() => board.sendComment.mock.calls.length).toBe(times)
  expect(board.calls('toast')).toEqual(told.map(words => [words]))
})

// The second offer replaces the first because nobody has typed yet. After typing, the same offer
// is added on a new line instead, and its mention still appears just once in what is sent.
test('an offered text takes the place of another one, not of what was written', async () => {
  const board = await openBoard()
  const offer = async (text: string, becomes: string) => {
    board.handle.current?.setGuideCommentText(text)
    await expect.poll(board.text).toBe(becomes)
  }
  await offer('大家怎么看？', '大家怎么看？')
  await offer('@AI小栖 怎么看', '@AI小栖 怎么看')
  board.type(typed)
  await offer('@AI小栖 怎么看', `${typed}\n@AI小栖 怎么看`)
  await board.send()
  expect(JSON.parse(board.sendComment.mock.calls[0]?.[0].at_user_info ?? '')).toEqual({
    AI小栖: [{ id: '238681864', type: 'user' }],
  })
})

// One press on the eraser takes away the whole code [晕], not merely its closing bracket.
test('emoji take the place of the keyboard, and go where the cursor is; a key draws the field alone', async () => {
  const board = await openBoard()
  board.type('好')
  board.press('表情')
  fireEvent.click(board.page.getByRole('button', { name: '微笑' }))
  fireEvent.click(board.page.getByRole('button', { name: '晕' }))
  board.press('删除')
  expect([board.text(), board.asked]).toEqual(['好[微笑]', ['emoji']])

  // Focusing the field returns the board to 'text' and removes the panel, so 赞 is pressed among
  // the quick emojis. The cursor stands at 1 and the code [赞] has three characters, which puts it
  // at 4.
  const field = board.page.getByLabelText('评论') as HTMLTextAreaElement
  act(() => field.focus())
  field.setSelectionRange(1, 1)
  fireEvent.mouseUp(field)
  fireEvent.click(board.page.getByRole('button', { name: '赞' }))
  expect([board.text(), field.selectionStart, board.asked]).toEqual(['好[赞][微笑]', 4, ['emoji', 'text']])
  // Answers still on their way could cause renders of their own and spoil the count below.
  await hostAnswers()
  const drawn = Object.keys(await countRenders(() => board.type('好[赞]的[微笑]')))
  // The last two are the browser's own.
  expect(drawn.sort()).toEqual(['DraftInput', 'Input', 'LocaleProvider', 'TextInput'])
})

// Both ways run the same cancel, so each gives one 'none' and one onCancel: two of each in the
// end.
test('the back button and a tap beside the board close it, and its text stays', async () => {
  const onCancel = vi.fn()
  const board = await openBoard({ onCancel })
  board.type(typed)
  act(() => void board.host.back())
  await expect.poll(board.text).toBeUndefined()
  board.press('写评论')
  expect(board.text()).toBe(typed)
  board.press('收起评论')
  expect([board.text(), board.asked, onCancel.mock.calls.length]).toEqual([undefined, ['none', 'none'], 2])
})

// Renders the button without a board. The chat opens after the click has been handled, so the
// host's log is polled for the room and its mpid.
test('the chat above the keyboard is with whom the comment answers', async () => {
  const afterClick = vi.fn()
  const page = await openPage(<ChatBtn empid="e71" mpid={71} roomOrigin={1} afterClick={afterClick} />)
  fireEvent.click(page.getByRole('button', { name: '私下聊聊' }))
  expect(afterClick).toHaveBeenCalledTimes(1)
  const notes = () => page.host.log.entries.map(({ note }) => note).join()
  await expect.poll(notes).toMatch(/NicknameChatRoom.*mpid=71/)
})

test('where the window stays as it is, the board makes room for the keyboard', async () => {
  const board = await openBoard({ keyboardAvoidanceMode: KEYBOARD_AVOIDANCE_MODE.SPACER })
  const room = () => board.page.container.querySelector('[style*="height: 280px"]')
  expect(room()).toBeNull()
  // The event below carries no height, so the 280 has to come from the host. It is therefore set
  // before the event is sent.
  board.host.overlays.set({ keyboard: 280 })
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}))
  await expect.poll(room).not.toBeNull()
})
