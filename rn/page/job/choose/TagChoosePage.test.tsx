/*
 * Opens the tag page with seven tags of the member's own, then adds others until the limit is met,
 * and confirms. It checks the toast, the order of the tags in the broadcast and that a double tap
 * sends it once.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { tagsChosen } from '@/page/job/choose/ChoosePageStore'

const route = 'TagChoosePage?position=产品经理&source=form'
const custom = ['甲', '乙', '丙', '丁', '戊', '己', '庚', '辛']

test('eight tags may be in own words, beside those that are offered', async () => {
  // An array in a template string is joined by commas, which is the form the page splits again.
  const page = await openPage(`${route}&tags=${custom.slice(0, 7)}`)
  fireEvent.click(await page.findByRole('checkbox', { name: '产品经理' }))

  // Adding clears the search, so the return of the heading 推荐标签 shows that the next word can be
  // typed.
  const add = async (word: string) => {
    fireEvent.change(page.getByLabelText('搜索或添加标签'), { target: { value: word } })
    fireEvent.click(await page.findByText(`添加“${word}”`))
    await page.findByText('推荐标签')
  }
  // 产品经理 is an offered tag and does not count: 辛 is the eighth own word and is accepted, 壬 would
  // be the ninth and is refused.
  await add('辛')
  expect(page.host.overlays.toast).toBeUndefined()
  await add('壬')
  await vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe('最多支持8个自定义标签'))

  const hear = vi.fn()
  const stop = tagsChosen.hear(hear)
  const confirm = page.getByText('确定')
  fireEvent.click(confirm)
  fireEvent.click(confirm)
  await vi.waitFor(() => expect(hear).toHaveBeenCalled())
  stop()
  const tags = [...custom.slice(0, 7), '产品经理', '辛']
  expect(hear).toHaveBeenCalledWith({ source: 'form', tags })
  expect(page.host.log.entries.filter(({ title }) => title === 'broadcast_choose_tags')).toHaveLength(1)
})

testDamagedReplies('position_category', answer => openPage(route, { answer }))
