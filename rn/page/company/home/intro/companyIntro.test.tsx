/*
 * Tests for the company introduction and the head of the company page: how counts are written, how
 * media replies are read, what certificates show and where links lead. Some call a function
 * directly, others open a component or a whole page with openPage, which can be given an answer in
 * place of its usual replies.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { CompanyInfoBlock } from '@/page/company/home/CompanyInfoBlock'
import { formatCountW } from '@/page/company/home/formatCountW'
import { CompanyCertificates } from '@/page/company/home/intro/CompanyCertificates'
import { getCompanyPhotos, getCompanyVideos } from '@/page/company/home/intro/companyMedia'

// The limit itself is still written out: 100000 stays as it is, and one more turns into 10.0w.
// 123456 is 12.3456 times ten thousand and shows one decimal.
test.each([
  [99, '99'],
  [100_000, '100000'],
  [100_001, '10.0w'],
  [123_456, '12.3w'],
])('%i members are written as %s', (count, text) => {
  expect(formatCountW(count)).toBe(text)
})

test('albums are counted by their pictures; what a reply lacks changes nothing', async () => {
  const albums = [
    { cover_uri: 'a', num: 3 },
    { cover_uri: 'b', num: 5 },
  ]
  const covers = [{ file_uri: 'a' }, { file_uri: 'b' }]
  // The first reply adds up to 3 + 5 = 8 pictures. An empty list and an object where a list
  // belongs must both give an empty result, with no zero counts in it.
  const replies: [reply: object, media: object][] = [
    [
      { result: 'ok', data: albums },
      { albums, covers, photoCount: 8 },
    ],
    [{ result: 'ok', data: [] }, {}],
    [{ result: 'ok', data: {} }, {}],
  ]
  for (const [reply, media] of replies) {
    await openPage(null, { answer: () => reply })
    expect(await getCompanyPhotos('301')).toEqual(media)
    // The same reply answers the request for videos; none of the three holds a video_list, so
    // nothing is found.
    expect(await getCompanyVideos('301')).toEqual({})
  }
})

test('a certificate shows what it has, and none without a list', async () => {
  // The second certificate has no sub_title and must appear without the separating dot.
  const list = [{ title: '营业执照', sub_title: '已认证' }, { title: '高新技术企业' }]
  const page = await openPage(<CompanyCertificates certificaties={{ display: true, list }} />)
  page.getByText('营业执照·已认证')
  page.getByText('高新技术企业')
  // Display is on, yet without a list even the heading has to stay away.
  const none = await openPage(<CompanyCertificates certificaties={{ display: true }} />)
  expect(none.queryByText('资质证书')).toBeNull()
})

test('the head leads to colleagues, followers and the ranking', async () => {
  const told: string[] = []
  // The space in the name shows whether it is encoded on its way into the addresses.
  const company = { name: '鹿栈 数据', user_cnt: 40, fans_cnt: 7 }
  // This target already has a query, so what is added must follow with & and not with a second
  // question mark.
  const extra = { target: 'https://web.kelto.example/rank?id=1', text: '优企榜第 3 名' }
  const { host, getAllByRole } = await openPage(
    <CompanyInfoBlock company={company} webcid="301" ping={event => told.push(event)} extra={extra} />,
  )
  for (const link of getAllByRole('link')) {
    fireEvent.click(link)
    // Moves the clock on by a second after each click, so that the openings lie apart in time.
    passTime(1000)
  }
  // A function, since poll has to read the log anew until all three openings are in it.
  const opened = () => host.log.entries.filter(({ title }) => title.startsWith('open_')).map(({ detail }) => detail)
  const name = encodeURIComponent('鹿栈 数据')
  const title = encodeURIComponent('所有粉丝')
  const fans = `webcid=301&company=${name}&forcomp=1&highlight=false&match_frm=enterprise_fans&title=${title}`
  // The order is that of the links. For the first, the address has to be among the details; the
  // other two are compared in full.
  await expect
    .poll(opened)
    .toEqual([
      expect.arrayContaining([
        `vornkelto://rct?component=SearchStaffList&forcomp=1&webcid=301&company=${name}&fr=contact_company`,
      ]),
      [`${AppConfig.public_web}company/contacts?${fans}`, '所有粉丝', false, null],
      ['https://web.kelto.example/rank?id=1&fr=company_middle&from=company_middle', '优企榜', false, null],
    ])
  // The third part of an event's name, split at its dots, tells which link was recorded.
  expect(told.map(event => event.split('.')[2])).toEqual(['kel_user_count', 'follower', 'rank_list'])
})

test('the introduction is read whole, with its history; its jobs lead to their tab', async () => {
  const page = await openPage('CompanyIndex?webcid=301&default_tab=1')
  // Both the page and its history load on their own time, so each step waits for its text to
  // appear before going on.
  fireEvent.click(await page.findByText('全部'))
  await page.findByText('2018')
  fireEvent.click(await page.findByText('全部职位'))
  expect(page.getByRole('tab', { selected: true }).textContent).toBe('职位')
})

// The opener passes on whatever answer the helper gives it, so the same page is opened with those
// replies.
testDamagedReplies('get-company-details', answer => openPage('CompanyIndex?webcid=301&default_tab=1', { answer }))
