import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'
import { shareTags } from '@/page/company/CompanyShareCard'
import { factsOf, scoreParts } from '@/page/company/influenceCard'
import { sendBroadCastAndClose } from '@/page/company/sendBroadCastAndClose'

test.each([
  [85.5, '85', '5'],
  ['7', '7', '00'],
  ['.3', '0', '3'],
  [0, '-', '--'],
  [undefined, '-', '--'],
  ['暂无', '-', '--'],
])('an influence of %s is drawn as %s and %s', (influence, ...parts) => {
  expect(scoreParts(influence)).toEqual(parts)
})

test('a company is told by what is known of it', () => {
  expect(factsOf({ stage: 'A轮', people: '', jobs_cnt: 3 }, '·')).toBe('A轮·3个职位')
  expect(factsOf({ jobs_cnt: 0 }, ' ')).toBe('')
})

test.each([
  [{ firstLevel: '互联网', secondLevel: '全部' }, ['互联网']],
  [{ firstLevel: '互联网', secondLevel: '互联网', others: ['', '北京'] }, ['互联网', '北京']],
  [{ firstLevel: '互联网', secondLevel: '游戏' }, ['互联网游戏']],
  [{ firstLevel: '互联网', others: ['北京'] }, ['北京']],
])('%j gives the tags %j', (levels, tags) => {
  expect(shareTags(levels)).toEqual(tags)
})

test('the company of a mention goes to the editor, and the picker closes', async () => {
  const { host, react_id: editor } = await openPage('SimilarCompanyPage?cid=301')
  host.open('EmployeeSearchPage?fr=at_company')
  const front = () => String(host.pages.front?.react_id)
  sendBroadCastAndClose({ item: { webcid: '301', name: '鹿栈数据' }, react_id: front() })
  await expect.poll(front).toBe(editor)
  const told = host.log.entries.find(({ title }) => title === 'company_at_selected')
  expect(told?.detail).toEqual({ webcid: '301', name: '鹿栈数据' })
})
