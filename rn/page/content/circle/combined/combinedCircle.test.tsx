import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

async function openCombined(switches: Parameters<typeof openPage>[1] = {}) {
  const page = await openPage('CompanyCircle', { account: 'recruiter', ...switches })
  fireEvent.click(await page.findByText('滨江上班圈'))
  const write = (value: string) => fireEvent.change(page.getByLabelText('帖子内容'), { target: { value } })
  const sent = () => page.host.log.entries.filter(({ title }) => title.includes('gossip/v3/publish')).length
  const toast = () => page.host.overlays.toast?.text
  return { page, write, sent, toast }
}

test('a first post opens the circle; a further one from the card goes out once, and takes the card with it', async () => {
  const { page, write, sent, toast } = await openCombined()
  await page.findByLabelText('帖子内容')
  expect(page.queryByText(/七点四十的轮渡/)).toBeNull()
  write('我在二号楼上班，大家好呀')
  fireEvent.click(page.getByText('发送'))
  await page.findByText(/七点四十的轮渡/)
  expect(page.getAllByText('我在二号楼上班，大家好呀')).toHaveLength(1)

  await page.findByText('不知道说什么？挑一条改改就能发')
  write('  九个字的帖子不能发  ')
  fireEvent.click(page.getByText('发送'))
  await waitFor(() => expect(toast()).toBe('字数太少了，再说得详细些吧'))
  expect(sent()).toBe(1)

  write('十个字的帖子就可以发')
  fireEvent.click(page.getByText('发送'))
  fireEvent.click(page.getByText('发送'))
  await page.findByText('十个字的帖子就可以发', { ignore: 'textarea' })
  await waitFor(() => expect(page.queryByText('不知道说什么？挑一条改改就能发')).toBeNull())
  expect([sent(), toast()]).toEqual([2, '发布成功!\n点击右下 + 可继续发帖'])
})

test('a circle that fails says why, and is the same one when the member tries again', async () => {
  let isDown = true
  const { page } = await openCombined({
    answer: (path, reply) =>
      isDown && path.includes('combo_circle_feeds') ? { result: 'error', error_msg: '圈子正在搬家' } : reply,
  })
  const again = await page.findByText('圈子正在搬家')
  isDown = false
  fireEvent.click(again)
  await page.findByText('先和滨江的邻居打个招呼')
})

testDamagedReplies('combo_circle_feeds', async answer => (await openCombined({ answer })).page)
