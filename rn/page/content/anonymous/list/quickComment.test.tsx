import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CompanyGossipListItem } from '@/page/content/anonymous/list/CompanyGossipListItem'

test('a comment written below a card keeps its text until the server has it, and then counts', async () => {
  let isRefused = true
  const sent: string[] = []
  const page = await openPage(<CompanyGossipListItem gossip={{ id: 51307, text: '正文', cmts: 41 }} index={0} />, {
    answer(path, reply) {
      if (!path.includes('addcmt')) return reply
      sent.push(path)
      return isRefused ? { result: 'error', error_msg: '歇一会儿再说' } : reply
    },
  })
  fireEvent.click(page.getByText('说说你的看法'))
  const input = await page.findByLabelText('以“爱喝美式的鲸鱼”评论', { selector: 'textarea' })
  fireEvent.change(input, { target: { value: '说得对' } })
  const send = () => fireEvent.click(page.getByText('发送'))
  send()
  send()
  await expect.poll(() => page.host.overlays.toast?.text).toBe('歇一会儿再说')
  expect(input).toHaveProperty('value', '说得对')
  expect(sent).toHaveLength(1)

  isRefused = false
  send()
  expect(await page.findByText('42')).toBeTruthy()
  await expect.poll(() => page.queryByText('发送')).toBeNull()
})
