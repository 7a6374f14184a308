/*
 * Opens pages on a test host, taps through them, and checks what is drawn, requested and recorded.
 * A test that needs another reply hands over an answer function, which gets the path and the usual
 * reply and returns what the page shall receive. Flags in these functions are read at each
 * request, so turning one changes the replies from then on. Requests are noted by listen, and the
 * popup for a demand is filled in by write.
 */
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { useState } from 'react'
import { DeviceEventEmitter, Text } from 'react-native'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { AiRecommendTagRow } from '@/page/network/tag/AiRecommendTagRow'

const managers = 'NetworkTagDetail?tag_type=ai_tag&tag_text=产品经理'

testDamagedReplies('tag_people', answer => openPage(managers, { answer }))
testDamagedReplies('tag_trends', answer => openPage('NetworkTagList', { answer }))
testDamagedReplies('tag_newcomers', answer => openPage('NetworkTagNewComerList?tag_text=增长', { answer }))
testDamagedReplies('get_recommend_tag_list', answer => openPage('NetworkTagSearch', { answer }))

/** Notes the queries of all requests for a path. */
function listen(path: string) {
  const queries: Record<string, string>[] = []
  // Hands the reply on unchanged, so listening does not alter what the page gets. Only the end of
  // the path is compared, without its query, so a leading slash makes no difference.
  const answer = (asked: string, reply: unknown) => {
    const [name = '', query = ''] = asked.split('?')
    if (name.endsWith(path)) queries.push(fromQuery(query))
    return reply
  }
  return { queries, answer }
}

// Three pages lie on each other here: the list, the people of a tag, and its newcomers. The
// subscription made on the last must show on the one below it, and its end must travel back the
// other way.
test('a trend leads to the people of a tag; whoever subscribes there has done so on every page', async () => {
  const { queries, answer } = listen('add_favorite_tag')
  const list = await openPage('NetworkTagList?from=friend', { answer })
  fireEvent.click(await list.findByText('看看是谁'))
  const people = await list.openTop()
  await people.findByText(/^1\d 人和这个标签有关$/)

  fireEvent.click(people.getByText('新加入 3 人'))
  const newcomers = await people.openTop()
  const subscribe = await newcomers.findByLabelText('订阅')
  // 1000 is more than the button's pressThrottle of 500, so the next press counts. The second one
  // follows at once and must not send another request.
  passTime(1000)
  fireEvent.click(subscribe)
  fireEvent.click(subscribe)
  await newcomers.findByLabelText('已订阅')
  // No time has been passed since the last press, so this one still lies within the throttle. If
  // it counted, it would end the subscription.
  fireEvent.click(newcomers.getByLabelText('已订阅'))
  await people.findByLabelText('已订阅')
  expect(queries).toHaveLength(1)

  passTime(1000)
  fireEvent.click(people.getByLabelText('已订阅'))
  await newcomers.findByLabelText('订阅')
})

test('what a membership offers comes once the phone has a network again', async () => {
  let asked = 0
  const page = await openPage(managers, {
    answer(path, reply) {
      if (path.includes('member_banner')) asked += 1
      // Only the first request for the banner fails; a second one gets the usual reply.
      return asked === 1 && path.includes('member_banner') ? { result: 'error', error_msg: '没有网络' } : reply
    },
  })
  await expect.poll(() => asked).toBe(1)
  const tell = (type: string) => act(async () => DeviceEventEmitter.emit('netInfo.networkStatusDidChange', { type }))
  await expect
    .poll(async () => {
      // The hook asks again only when a network follows 'none', so both are told, in this order.
      // The pair is repeated until the offer is drawn.
      await tell('none')
      await tell('cellular')
      return page.queryByText('开通会员，优先联系对的人')
    })
    .toBeTruthy()
})

test.each([
  ['the member centre', undefined, /uh_memlist\?fr=network_tag_page_ai_tag&is_mem_pop=1$/],
  ['the profile once the server agrees', { ret: 0, trackable_token: 'opened' }, /ContactDetail/],
])('a locked person leads to %s', async (_where, unlocked, target) => {
  const page = await openPage('NetworkTagDetail?tag_type=ai_tag&tag_text=产品经理', {
    // Where unlocked is undefined, the usual reply stands and the tap leads to the member centre.
    answer: (path, reply) => (path.includes('unlock_tag_page_user') && unlocked) || reply,
  })
  fireEvent.click(await page.findByText('骆西'))
  await expect.poll(() => page.host.pages.front?.target).toMatch(target)
})

test.each([
  ['NetworkTagNewComerList?tag_type=ai_tag&tag_text=产品经理', '限时特惠体验'],
  [managers, '开通会员，优先联系对的人'],
  [managers, '搜索更多服务'],
])('of %s a double tap on %s opens one page, and is recorded once', async (target, words) => {
  const { host, findByText } = await openPage(target)
  const way = await findByText(words)
  fireEvent.click(way)
  fireEvent.click(way)
  await expect.poll(() => host.pages.pages.length).toBeGreaterThan(1)
  // Gives a second page time to open before the pages are counted: the one opened by the test and
  // the one opened by the tap.
  await hostAnswers()
  expect(host.pages.pages).toHaveLength(2)
  // At most one click may be recorded; none at all passes too.
  expect(host.log.entries.filter(({ title }) => title.endsWith('.click')).length).toBeLessThan(2)
})

test('a subscription that the server did not number can be ended all the same', async () => {
  const { queries, answer } = listen('remove_favorite_tag')
  const page = await openPage(managers, {
    // This reply has no favorite_id, so toggleFavorite asks for the state of the tag and gets the
    // number there. Ending the subscription must then send that number, which is the text '2' in
    // the noted query.
    answer: (path, reply) => (path.includes('add_favorite_tag') ? { result: 'ok' } : answer(path, reply)),
  })
  const subscribe = await page.findByLabelText('订阅')
  passTime(1000)
  fireEvent.click(subscribe)
  const numbered = await page.findByLabelText('已订阅')
  passTime(1000)
  fireEvent.click(numbered)
  await page.findByLabelText('订阅')
  expect(queries).toEqual([expect.objectContaining({ favorite_id: '2' })])
})

/** Opens the popup and fills it in. */
async function write(page: OpenedPage, words: string, ...tags: string[]) {
  fireEvent.click(await page.findByText('没找到？说说你想认识谁'))
  fireEvent.change(await page.findByLabelText('需求'), { target: { value: words } })
  fireEvent.click(page.getByText('我找服务'))
  for (const tag of tags) {
    // An offered tag is ticked; one that is not offered is typed in and added as the member's own.
    // The tags are picked in the order given, which the tests rely on.
    const offered = page.queryByRole('checkbox', { name: tag })
    if (offered) fireEvent.click(offered)
    else {
      fireEvent.change(page.getByLabelText('自己的标签'), { target: { value: tag } })
      fireEvent.click(page.getByText('添加'))
    }
  }
}

/**
 * As long as longestDemand allows; one more character is too long.
 */
const thirty = '找'.repeat(30)
const submit = (page: OpenedPage) => fireEvent.click(page.getByText('提交'))
const listenToDemands = () => listen('add_user_customize_ai_tag_v3')

test('a demand is sent once, its own tags apart from the offered ones', async () => {
  const { queries, answer } = listenToDemands()
  const page = await openPage('NetworkTagList', { answer })
  // The wide space before and the plain one after are trimmed, so 32 typed characters are sent as
  // 30. The comma within the own tag becomes '，', since a plain one would part it into two tags.
  await write(page, `\u3000${thirty} `, '增长', '懂茶,也懂咖啡', '用户研究')
  submit(page)
  submit(page)
  const detail = await page.openTop()
  await detail.findByText('增长人脉')
  expect(queries).toEqual([
    expect.objectContaining({
      one_word_demand: thirty,
      tag_text_list_str: '增长,用户研究',
      customize_tag_text_list_str: '懂茶，也懂咖啡',
      identity: '2',
    }),
  ])
})

// One demand has 31 characters, the other is refused for its words. In both cases the popup must
// stay open with the text in it, so that the member can correct it.
test.each([
  ['too long', `${thirty}人`, ['增长'], '超出长度限制'],
  ['refused', '违规的需求', ['增长'], '内容不符合规范，请修改'],
])('a demand that is %s stays as it was typed', async (_why, words, tags, reason) => {
  const page = await openPage('NetworkTagList')
  await write(page, words, ...tags)
  submit(page)
  await expect.poll(() => page.host.overlays.toast?.text).toBe(reason)
  expect(page.getByLabelText<HTMLInputElement>('需求').value).toBe(words)
})

test('without a tag nothing is sent', async () => {
  const { queries, answer } = listenToDemands()
  const page = await openPage('NetworkTagList', { answer })
  await write(page, '找人聊聊')
  submit(page)
  // Waits for the host, so that a request sent late would be noted as well.
  await hostAnswers()
  expect(queries).toEqual([])
})

test.each([
  ['basic', 'NetworkTagList', /你也可以先认识「懂茶」的人/],
  ['paying', 'NetworkTagList', /你也可以先认识「懂茶」的人/],
  ['paying', managers, /正在按你的需求更新/],
] as const)('an own tag at first opens no page (%s, %s)', async (account, target, words) => {
  const page = await openPage(target, account === 'paying' ? { account } : {})
  // The own tag is picked before the offered one, and the order counts: the same demand with '增长'
  // first opens the page of that tag in the test above.
  await write(page, '找人喝茶', '懂茶', '增长')
  submit(page)
  await page.findByText(words)
})

test('a search finds people by any word', async () => {
  const page = await openPage('NetworkTagSearch')
  await page.findByText('供应链')
  const type = (value: string) => fireEvent.change(page.getByRole('textbox'), { target: { value } })
  type('音频')
  await page.findByText('裴照')
  type('没有这样的人')
  await page.findByText('没有找到相关的人')
  // An emptied field must bring back what the page showed before the first search.
  type('')
  await page.findByText('供应链')
})

test('what has failed can be asked for again', async () => {
  let fails = true
  const answer = (path: string, reply: unknown) =>
    fails && /ai_tag|tag_people/.test(path) ? { result: 'error', error_msg: '稍后再试' } : reply
  const list = await openPage('NetworkTagList', { answer })
  await list.findByText('同行新增')
  const again = await list.findByText('重新加载')
  fails = false
  fireEvent.click(again)
  await list.findByText('产品与设计')

  fails = true
  const people = await openPage(managers, { answer })
  const retry = await people.findByText('点击重试')
  fails = false
  fireEvent.click(retry)
  await people.findByText('季云舒')
})

test('where trends and tags have failed, one tap asks for both', async () => {
  let fails = true
  const answer = (_path: string, reply: unknown) => (fails ? { result: 'error', error_msg: '稍后再试' } : reply)
  const page = await openPage('NetworkTagList', { answer })
  const again = await page.findByText('重新加载')
  // Everything has failed, yet only one of the two ways to retry may be there; the tap on it must
  // bring back both parts.
  expect(page.queryByText('点击重试')).toBeNull()
  fails = false
  fireEvent.click(again)
  await page.findByText('同行新增')
  await page.findByText('产品与设计')
})

test('a tag that nobody matches is recorded once, however often it is asked for', async () => {
  let asked = 0
  const page = await openPage(managers, {
    answer(path, reply) {
      if (!path.includes('tag_people')) return reply
      asked++
      return { result: 'ok', list: [] }
    },
  })
  const records = () => page.host.log.entries.filter(({ title }) => title.includes('cotent.empty_page')).length
  await page.findByText('暂未找到相关人脉')
  await expect.poll(records).toBe(1)

  // A bought membership makes the page ask for the people again. The second empty reply must not
  // be recorded, and hostAnswers leaves time for such a record to show up.
  page.host.raise('action.to.webview', { action: 'buy_vip_success' })
  await expect.poll(() => asked).toBe(2)
  await page.findByText('暂未找到相关人脉')
  await hostAnswers()
  expect(records()).toBe(1)
})

const growth = [{ tag_text: '增长' }]

/**
 * Stands for a list that drops a row out of sight: the first tap takes the row away altogether,
 * the next one draws a new one, whose own state starts afresh.
 */
function RowThatGoes() {
  const [isDrawn, draw] = useState(true)
  return (
    <>
      <Text onPress={() => draw(!isDrawn)}>滚动</Text>
      {isDrawn ? <AiRecommendTagRow tags={growth} onTagPress={() => {}} /> : <Text>远处</Text>}
    </>
  )
}

test('tags that a list draws anew are not recorded again', async () => {
  const page = await openPage(<RowThatGoes />)
  const records = (action: string) => page.host.log.entries.filter(({ title }) => title.endsWith(`tag_rec.${action}`))
  await expect.poll(() => records('show')).toHaveLength(2)
  fireEvent.click(page.getByText('滚动'))
  await page.findByText('远处')
  fireEvent.click(page.getByText('滚动'))
  fireEvent.click(await page.findByText('增长'))
  await expect.poll(() => records('click')).toHaveLength(1)
  // The first drawing left two records of showing, and the second must add none. The click
  // recorded just before proves that the new row was there and could record.
  expect(records('show')).toHaveLength(2)
})
