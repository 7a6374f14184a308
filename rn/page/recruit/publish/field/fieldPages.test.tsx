import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'

const tap = async (page: OpenedPage, text: string) => fireEvent.click(await page.findByText(text))

/** What the form is told. */
function hearAnswer() {
  const answers: object[] = []
  jobFieldFilled.hear(({ params }) => answers.push(params))
  return (expected: object) => vi.waitFor(() => expect(answers).toEqual([expected]))
}

test.each([
  ['are kept for the next position', undefined, ['午休两小时,有猫,有狗']],
  ['are not saved over others that could not be read', 'get_custom_position_highlights', []],
])('own highlights %s', async (_what, failing, saved) => {
  const sent: string[] = []
  const answer = (path: string, reply: unknown) => {
    const { searchParams } = new URL(path, 'https://web.invalid')
    if (path.includes('set_custom')) sent.push(searchParams.get('custom_highlights') ?? '')
    return failing && path.includes(failing) ? { result: 'error', error_msg: '服务开小差了' } : reply
  }
  const page = await openPage('PublishJobHighlights?form=7&position_keyword=双休', { account: 'recruiter', answer })
  const hears = hearAnswer()
  fireEvent.click(await page.findByLabelText('添加亮点'))
  fireEvent.change(await page.findByLabelText('自定义标签', { selector: 'input' }), { target: { value: ' 有狗 ' } })
  await tap(page, '确定')
  await tap(page, '保存')
  await hears({ position_keyword: '双休,有狗' })
  expect(sent).toEqual(saved)
})

test('a recommended description joins what is written', async () => {
  const page = await openPage('PublishJobDescription?form=7&description=写过的话', { account: 'recruiter' })
  const hears = hearAnswer()
  await tap(page, '去试试')
  await page.findByText('已填入')
  await tap(page, '保存')
  await hears({ description: expect.stringMatching(/^写过的话\n岗位职责/) })
})

test('a place is a city and, as far as one likes, the way there', async () => {
  const page = await openPage('PublishJobPlace?form=7', { account: 'recruiter' })
  const hears = hearAnswer()
  await tap(page, '保存')
  await tap(page, '请选择城市')
  await tap(page, '浙江')
  await tap(page, '杭州')
  await tap(page, '保存')
  await hears({ province: '浙江', city: '杭州', address: '' })
})

for (const screen of ['PublishJobHighlights', 'PublishJobDescription', 'PublishJobPlace'])
  testDamagedReplies(answer => openPage(`${screen}?form=7`, { account: 'recruiter', answer }))
