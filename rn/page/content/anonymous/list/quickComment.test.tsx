/*
 * Writes comments in the field below a card and checks what is sent, what stays in the field and
 * how the card counts. The first test lets the server refuse and then accept, the second changes
 * the stored names while the field is open.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { saveJson } from '@/core/storage/hostStorage'
import { CompanyGossipListItem } from '@/page/content/anonymous/list/CompanyGossipListItem'
import * as api from '@/page/content/gossip/api/gossipRequests'

test('a comment written below a card keeps its text until the server has it, and then counts', async () => {
  let isRefused = true
  const sent: string[] = []
  const page = await openPage(<CompanyGossipListItem gossip={{ id: 51307, text: '正文', cmts: 41 }} index={0} />, {
    answer(path, reply) {
      if (!path.includes('addcmt')) return reply
      sent.push(path)
      // isRefused is read at each request, so the same page can be refused first and accepted
      // later.
      return isRefused ? { result: 'error', error_msg: '歇一会儿再说' } : reply
    },
  })
  fireEvent.click(page.getByText('说说你的看法'))
  const input = await page.findByLabelText('以“爱喝美式的鲸鱼”评论', { selector: 'textarea' })
  fireEvent.change(input, { target: { value: '说得对' } })
  const send = () => fireEvent.click(page.getByText('发送'))
  send()
  // A second tap while the first request is under way must send nothing, hence the single path in
  // sent.
  send()
  await expect.poll(() => page.host.overlays.toast?.text).toBe('歇一会儿再说')
  expect(input).toHaveProperty('value', '说得对')
  expect(sent).toHaveLength(1)

  isRefused = false
  send()
  // The count goes from 41 to 42 with the accepted comment, and the field closes after that.
  expect(await page.findByText('42')).toBeTruthy()
  await expect.poll(() => page.queryByText('发送')).toBeNull()
})

test('a comment goes out under the name above its text, whatever is chosen meanwhile', async () => {
  const add = vi.spyOn(api, 'addCardCmtApi')
  const page = await openPage(<CompanyGossipListItem gossip={{ id: 51301, text: '正文' }} index={0} />)
  fireEvent.click(page.getByText('说说你的看法'))
  const input = await page.findByLabelText('以“爱喝美式的鲸鱼”评论', { selector: 'textarea' })
  // The stored default becomes type 6 after the field has shown its name; the request must still
  // carry type 1 and that name.
  saveJson('rn_comment_usernames1001', [{ username_type: 6, is_default: 1 }])
  fireEvent.change(input, { target: { value: '说得对' } })
  fireEvent.click(page.getByText('发送'))
  await expect.poll(() => add.mock.lastCall).toMatchObject([{ username_type: 1, name: '爱喝美式的鲸鱼' }])
})
