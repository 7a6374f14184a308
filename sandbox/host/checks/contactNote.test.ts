/*
 * Tests the form for a note about a contact, from opening it to leaving it. Both tests start with
 * `openForm` and act on the form as a user would, while the host's pages and overlays show what
 * came of it.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

async function openForm() {
  const contact = await openPage('ContactPage?id=1005')
  fireEvent.click(await contact.findByText('添加备注'))
  const form = await contact.openTop()
  await form.findByText('请选择')
  // `toast` is a function because the text appears later, and a test polls it.
  return { contact, form, toast: () => form.host.overlays.toast?.text }
}

/**
 * Replaces the whole text, so a second call does not add to the first.
 */
const write = (form: OpenedPage, value: string) => fireEvent.change(form.getByLabelText('备注'), { target: { value } })

test('a note says what it lacks and why it is refused, and once saved shows on the contact', async () => {
  const { contact, form, toast } = await openForm()
  write(form, '加我微信')
  // No relation is chosen yet, so this save brings up the request to choose one.
  fireEvent.click(form.getByText('保存'))
  fireEvent.click(await form.findByText('请选择关系'))
  fireEvent.click(await form.findByText('客户'))
  fireEvent.click(form.getByText('确定'))
  fireEvent.click(form.getByText('保存'))
  await expect.poll(toast).toBe('请不要留下联系方式')

  // The refused text must still be in its field, to be changed and not typed again.
  expect(form.getByDisplayValue('加我微信')).toBeTruthy()
  write(form, '峰会上认识的')
  fireEvent.click(form.getByText('保存'))
  await contact.findByText('客户 · 峰会上认识的')
  await waitFor(() => expect(form.host.pages.front?.react_id).toBe(contact.react_id))
})

test('whoever leaves is asked only where something would be lost, by each way back', async () => {
  const { contact, form } = await openForm()
  const { pages, overlays } = form.host
  write(form, '峰会')
  // A swipe would take the page away without asking, so it must be off while there is text to
  // lose.
  await expect.poll(() => pages.front?.swipeBack).toBe(false)
  for (const leave of [form.host.back, () => fireEvent.click(form.getByLabelText('返回'))]) {
    leave()
    await expect
      .poll(() => overlays.shown)
      .toMatchObject([{ kind: 'dialog', buttons: [{ text: '取消' }, { text: '放弃' }] }])
    // Cancelling keeps the form and its text, so the second way back starts from the same state as
    // the first.
    overlays.cancel()
    // Nobody answers and leaves again within a quarter of a second.
    passTime(500)
  }
  // With the text gone there is nothing to lose: the swipe works again, and going back shows no
  // dialog.
  write(form, '')
  await expect.poll(() => pages.front?.swipeBack).toBe(true)
  form.host.back()
  await expect.poll(() => pages.front?.react_id).toBe(contact.react_id)
  expect(overlays.shown).toEqual([])
})
