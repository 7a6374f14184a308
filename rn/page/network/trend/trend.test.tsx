/*
 * Tests the trend cards on a simulated host: what each layout draws, how the tag list waits for
 * its trends, and what a tap records. Items are given as the server would send them and read by
 * trendCardItem first.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { TrendCard } from '@/page/network/trend/TrendCard'
import { trendCardItem } from '@/page/network/trend/TrendCardItem'

/**
 * Reading the raw item matters: the number 86 becomes the string that TrendNumberCard asks for.
 * Later fields replace the position and source set here.
 */
const draw = (item: object, fields = {}) =>
  openPage(<TrendCard item={trendCardItem(item) ?? {}} position={2} from="friend" {...fields} />)

// The count of pictures includes the arrow at the foot of each framed card: two faces and the
// arrow make 3, as the empty address is dropped. A banner has no arrow. The corner's words come
// last because the frame draws them after its children.
test.each([
  [{ type: 'number', top: '新增', middle: 86 }, '新增86', 1],
  [{ type: 'logo_corner', top: '热招', middle: { title: '盐粒', text: '新团队' } }, '盐粒新团队热招', 1],
  [{ type: 'logo_corner', middle: { icon: '/a.svg', title: '盐粒' } }, '盐粒', 2],
  [{ type: 'avatars', top: '校友', middle: { icon_list: ['', '/a.svg', '/b.svg'], text: '两位' } }, '校友两位', 3],
  [{ type: 'avatars_corner', middle: 'x' }, '', 1],
  [{ type: 'banner', text: '三', bottom: { text: '二' }, industry_text: '一', img: '/a.svg' }, '一', 1],
  [{ type: 'banner', text: '三', hide_footer_tag: 1 }, '', 0],
  [{ type: 'of tomorrow', top: '新增' }, '', 0],
])('trend %#', async (item, words, pictures) => {
  const { container } = await draw(item)
  expect([container.textContent, container.querySelectorAll('img').length]).toEqual([words, pictures])
})

test('tags wait for the trends above them, which would push them down', async () => {
  // Does nothing until the trends are asked for; from then on it lets their held reply through.
  let arrive = () => {}
  const page = await openPage('NetworkTagList', {
    answer: (path, reply) =>
      path.includes('tag_trends') ? new Promise(answer => (arrive = () => answer(reply))) : reply,
  })
  await hostAnswers()
  expect([page.getAllByLabelText('加载中').length, page.queryByText('按标签找人')]).toEqual([1, null])
  arrive()
  await page.findByText('按标签找人')
  page.getByText('同行新增')
})

test('a card without an address opens nothing, but is recorded, with the fields of its page before its own', async () => {
  const page = await draw({ type: 'number', top: '新增' }, { ping_extra: { from: 'radar', day: 3 } })
  fireEvent.click(page.getByText('新增'))
  // Looked up anew at each poll, since the record may arrive after the tap. The pattern allows
  // backslashes before the quotes, as the fields may be JSON inside a string.
  const record = () => page.host.log.entries.find(({ title }) => title === 'network_tag_list.trend.cards.click')
  await expect.poll(() => JSON.stringify(record())).toMatch(/"from\\*":\\*"radar/)
  expect(page.host.pages.front?.target).toBe('Test')
})
