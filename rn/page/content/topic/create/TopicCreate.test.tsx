/*
 * Runs the topic form through whole pages: writing, leaving, coming back, sending and editing. The
 * helpers fill in the fields, answer the dialog on leaving and read the chosen name. Several tests
 * open the form more than once, because what they check is what storage carries from one opening
 * to the next.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const write = (form: OpenedPage, topic_name: string, topic_desc = '') => {
  fireEvent.change(form.getByLabelText('话题名称'), { target: { value: topic_name } })
  fireEvent.change(form.getByLabelText('话题简介'), { target: { value: topic_desc } })
}

/** Presses a button of the dialog that lies over the page. */
async function answer({ host: { overlays } }: OpenedPage, text: string) {
  // The dialog appears some time after the tap, so wait for it before reading it.
  await expect.poll(() => overlays.shown).toHaveLength(1)
  const [dialog] = overlays.shown
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  const button = dialog.buttons.find(button => button.text === text)
  // The button's action runs as the callback of closing.
  overlays.close(dialog, () => button?.onPress?.())
}

test('a topic is kept when its author leaves, and sent once when they return', async () => {
  let sent = 0
  const square = await openPage('GossipTopicsSquare?tab=4', {
    // Counts what is sent and passes the reply on unchanged.
    answer(path, reply) {
      if (path.includes('global_topic/add')) sent += 1
      return reply
    },
  })
  const openForm = async () => {
    // The entry button guards against quick taps, and this test presses it three times; moving the
    // clock on lets each one through.
    passTime(1000)
    fireEvent.click(await square.findByText('创建话题'))
    const form = await square.openTop()
    await form.findByLabelText('话题名称')
    return form
  }
  const first = await openForm()
  write(first, '下班路上的十分钟', '想到了什么')
  fireEvent.click(first.getByLabelText('返回'))
  await answer(first, '保留')
  await expect.poll(() => square.host.pages.front?.react_id).toBe(square.react_id)

  const second = await openForm()
  await second.findByDisplayValue('下班路上的十分钟')
  const submit = second.getByText('提交审核')
  // Two taps in a row must make one request, which the count below proves.
  fireEvent.click(submit)
  fireEvent.click(submit)
  // The square has it without being asked.
  expect(await square.findByText('下班路上的十分钟')).toBeTruthy()
  expect(sent).toBe(1)
  expect(square.host.pages.front?.react_id).toBe(square.react_id)

  // After sending, no draft is left: the form closes without a dialog.
  const third = await openForm()
  fireEvent.click(third.getByLabelText('返回'))
  await expect.poll(() => square.host.pages.front?.react_id).toBe(square.react_id)
  expect(square.host.overlays.shown).toEqual([])
})

test('an edited topic is sent only with a change, and what is refused can be sent again', async () => {
  const form = await openPage('TopicCreate?id=42')
  const toast = () => form.host.overlays.toast?.text
  const name = '给下属写反馈的三种写法'
  const submit = async () => fireEvent.click(await form.findByText('重新提交审核'))
  await form.findByDisplayValue(name)
  // Nothing was changed yet, so the form asks for a change instead of sending.
  await submit()
  await expect.poll(toast).toBe('请修改相关内容后，再重新提交~')

  // Both texts are one character too long, and the name is complained of first.
  write(form, '长'.repeat(21), '长'.repeat(61))
  await submit()
  await expect.poll(toast).toBe('话题名称超过20个字符咯~')
  write(form, name, '长'.repeat(61))
  await submit()
  await expect.poll(toast).toBe('话题简介超过60个字符咯~')

  // A description of exactly 60 passes; the toast is now about a name that is already taken.
  write(form, '转行', '长'.repeat(60))
  await submit()
  await expect.poll(toast).toBe('这个话题已经有了，去看看吧')
  // The same form can be sent again, with both texts exactly at their limits of 20 and 60.
  write(form, '长'.repeat(20), '长'.repeat(60))
  await submit()
  await expect.poll(toast).toBe('已提交审核')
})

// Both texts stay as they were, so the choice of name has to count by itself.
test('another name alone is a change', async () => {
  const form = await openPage('TopicCreate?id=42')
  fireEvent.click(await form.findByRole('radio', { name: '社区昵称' }))
  fireEvent.click(form.getByText('重新提交审核'))
  await expect.poll(() => form.host.overlays.toast?.text).toBe('已提交审核')
})

test('a link that names no topic and no circle leads to a new one', async () => {
  const sent: string[] = []
  const form = await openPage('TopicCreate?id=0&webcid=0', {
    answer(path, reply) {
      // The path covers viewing, adding and updating, so an empty list shows that id 0 was not
      // looked up either.
      if (path.includes('global_topic/')) sent.push(path)
      return reply
    },
  })
  await form.findByText('创建话题')
  expect(sent).toEqual([])
})

testDamagedReplies('global_topic/view', answer => openPage('TopicCreate?id=42', { answer }))

/**
 * Polled, since names and draft arrive after the form opens. Comparing the whole list also proves
 * that no second name is checked.
 */
const chosen = (form: OpenedPage) =>
  expect.poll(() => form.queryAllByRole('radio', { checked: true }).map(({ textContent }) => textContent))

test.each([
  ['in the open', '', '实名'],
  ['in a circle', '?webcid=302', '社区昵称'],
  ['from an anonymous post', '?gid=51307&egid=e51307', '社区昵称'],
])('a new topic %s begins under the usual name there, also after another choice elsewhere', async (_, query, name) => {
  const open = await openPage('TopicCreate')
  // A choice made in the open must not carry over into a circle or an anonymous post.
  fireEvent.click(await open.findByRole('radio', { name: '实名' }))
  const form = await openPage(`TopicCreate${query}`)
  await chosen(form).toEqual([name])
})

test('a draft keeps its name and belongs to its member; who drops it, or empties the form, does not get it back', async () => {
  const first = await openPage('TopicCreate')
  write(first, '下班路上的十分钟')
  fireEvent.click(await first.findByRole('radio', { name: '社区昵称' }))
  fireEvent.click(first.getByLabelText('返回'))
  await answer(first, '保留')

  // Choosing a name while editing is a choice outside the draft; the draft opened further down
  // must still come back under its own.
  const elsewhere = await openPage('TopicCreate?id=42')
  fireEvent.click(await elsewhere.findByRole('radio', { name: '实名' }))
  // Another account sees neither the text nor the name of the first member's draft.
  const other = await openPage('TopicCreate', { account: 'recruiter' })
  await chosen(other).toEqual(['实名'])
  expect(other.getByLabelText('话题名称')).toHaveProperty('value', '')

  const second = await openPage('TopicCreate')
  await second.findByDisplayValue('下班路上的十分钟')
  await chosen(second).toEqual(['社区昵称'])
  // Emptying the form drops the draft, and the text typed afterwards is refused in the dialog, so
  // the next form starts empty.
  write(second, '')
  write(second, '改主意了')
  fireEvent.click(second.getByLabelText('返回'))
  await answer(second, '不保留')

  const third = await openPage('TopicCreate')
  await chosen(third).toEqual(['实名'])
  expect(third.getByLabelText('话题名称')).toHaveProperty('value', '')
})

// Without the host's `getConfigData` the form must still show names and have one chosen.
test('where the deployment offers no names, the form has some all the same', async () => {
  const form = await openPage('TopicCreate', { without: ['getConfigData'] })
  await chosen(form).toEqual(['社区昵称'])
})
