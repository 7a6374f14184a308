/*
 * Checks the post headers by drawing them in a test page and reading their words, their labels and
 * the host's log. `words` returns the drawn text as one string, and `openedBy` taps a name twice
 * and returns the addresses that the host was asked to open. The tables pair a record and its
 * props with the text expected from them; other tests follow a header through a change of its
 * store, through the scope panel and through a card's callbacks.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { observable, runInAction } from 'mobx'
import type { PropsWithChildren, ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { extractAuthBadge } from '@/page/content/feed/cards/header/authBadge'
import { ContentAuthorLine } from '@/page/content/feed/cards/header/ContentAuthorLine'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { FeedUserRow } from '@/page/content/feed/cards/header/FeedUserRow'
import { NetworkContentCardHeader } from '@/page/content/feed/cards/header/NetworkContentCardHeader'
import { SocialHeader } from '@/page/content/feed/cards/header/SocialHeader'
import type { PostHeader } from '@/page/record/feed/PostBlock'

const target = 'vornkelto://profile?dstu=1005&fr=feed'
const circleInfo = { title: '茶水间', url: 'vornkelto://circle' }
/**
 * Two verified runs with plain words around them. The first also has position_judge=1, which
 * contains judge=1 and is therefore switched along with it.
 */
const verified = '甲<dref t=2 judge=1 position_judge=1>拾光科技</dref>乙<dref judge=1>丙</dref>'

// Only the first verified run counts, so 丙 drops out with the plain words. Text without such a run
// comes back untouched and without a mark.
test.each([
  ['', undefined, ''],
  ['<dref judge=0>拾光科技</dref>', undefined, '<dref judge=0>拾光科技</dref>'],
  [verified, '<dref t=2 judge=1 position_judge=1>\u200b</dref>', '<dref t=2 judge=0 position_judge=0>拾光科技</dref>'],
])('the mark in "%s"', (text, authBadge, textForLine2) => {
  expect(extractAuthBadge(text)).toEqual({ authBadge, textForLine2 })
})

const words = async (element: ReactElement) => (await openPage(element)).container.textContent

test.each<[string, PostHeader, Partial<Parameters<typeof SocialHeader>[0]>, string]>([
  ['all of the identity', { desc: verified }, {}, '陈述白甲拾光科技\u00a0乙丙\u00a0'],
  [
    'its verified words, with the mark behind the name',
    { desc: verified },
    { adjustLineStyle: true },
    '陈述白\u200b\u00a0拾光科技',
  ],
  ['a title of one’s own', { desc: verified, custom_title: ' 写得少 ' }, { adjustLineStyle: true }, '陈述白写得少'],
  ['the circle', { desc: '甲', circle_subtitle: '两万人' }, { circleInfo }, '茶水间两万人'],
  [
    'no circle that stands below',
    { desc: '甲', circle_subtitle: '两万人' },
    { circleInfo, linkCard: { name: '圈' } },
    '陈述白甲',
  ],
  ['time and scope', { time_subtitle: '刚刚', scope: 'inner' }, { showLine3: true }, '陈述白刚刚·'],
  ['the scope alone', { scope: 'inner' }, { showLine3: true }, '陈述白'],
  ['the control in the place of badges', { top_icon: 'a' }, { operateView: '加' }, '陈述白加'],
])('a header shows %s', async (_case, header, props, text) => {
  expect(await words(<SocialHeader dataStore={{ data: { title: '陈述白', ...header } }} {...props} />)).toBe(text)
})

// A circle without a title leaves the author's name in place, so the level stays; with a title it
// goes.
test.each([
  ['an author', 1, { url: circleInfo.url }],
  ['no circle', 0, circleInfo],
])('the level of a member stands beside %s', async (_case, levels, circle) => {
  const data = { title: '陈述白', vip_info: { vip_level: 3, vip_status: 1 } }
  const { queryAllByLabelText } = await openPage(<SocialHeader dataStore={{ data }} circleInfo={circle} />)
  expect(queryAllByLabelText('V3')).toHaveLength(levels)
})

test('a header follows its store, and its own title is recorded once', async () => {
  // With `deep` off the store watches the reference in `data` alone: a new record redraws the
  // header, a change inside the old one would not.
  const dataStore = observable({ data: { title: '陈述白', target, custom_title: '写得少' } }, {}, { deep: false })
  const page = await openPage(<SocialHeader dataStore={dataStore} />)
  runInAction(() => {
    dataStore.data = { ...dataStore.data, title: '白述陈' }
  })
  // Waiting for the redraw first makes the count below cover both drawings.
  await page.findByText('白述陈')
  const shown = () => page.host.log.entries.filter(({ title }) => title === 'custom_title_exposure')
  await vi.waitFor(() => expect(shown()).toHaveLength(1))
  // The length is that of 写得少, and `has_desc` is false since the record has no `desc`.
  expect(shown()[0]?.detail).toMatchObject({
    target_uid: '1005',
    viewer_uid: '1001',
    custom_title_length: 3,
    has_desc: false,
    fr: 'feed_v5_social_header',
  })
})

test.each([
  ['inner', '陈述白的好友和粉丝'],
  ['all', '栖栖站内和站外的任何人'],
])('a tap on the scope "%s" says who can see the post, until it is closed', async (scope, text) => {
  // There is no nickname, so the sheet has to take the name out of the marked title.
  const title = '<dref t=2>陈述白</dref>'
  const page = await openPage(<SocialHeader showLine3 dataStore={{ data: { title, scope } }} />)
  fireEvent.click(page.getByLabelText('谁能看到'))
  const { findByText, queryByText } = page
  await findByText('谁能看到陈述白的帖子')
  await findByText(text)
  fireEvent.click(await findByText('知道了'))
  await vi.waitFor(() => expect(queryByText('知道了')).toBeNull())
})

/** What the host was asked to open by a tap on the name. */
async function openedBy(element: ReactElement, name = '陈述白') {
  const { getByText, host } = await openPage(element)
  // What was logged while the page opened must not count as the tap's doing.
  host.log.clear()
  // The last page may just have been opened.
  passTime(1000)
  // Two taps in a row: an address that comes back once shows that the second tap was ignored.
  fireEvent.click(getByText(name))
  fireEvent.click(getByText(name))
  return host.log.entries.filter(({ title }) => title.startsWith('open_')).map(({ detail }) => (detail as string[])[1])
}

test('an older header leads to the circle, the author or the post, and records that', async () => {
  const pings = { click_ping: 'vornkelto://pingv2?event=a', click_pings: ['vornkelto://pingv2?event=b'] }
  const onClickCard = vi.fn()
  const header = (data: PostHeader, more = {}) => (
    <NetworkContentCardHeader
      dataStore={{ data: { title: '陈述白', ...data } }}
      list_width={300}
      {...{ onClickCard, ...more }}
    />
  )
  // The pings go out first, the single one before the list, and the page comes last.
  expect(await openedBy(header({ target, ...pings }))).toEqual([pings.click_ping, ...pings.click_pings, target])
  expect(await openedBy(header({ target }, { circleInfo }), '茶水间')).toContain(circleInfo.url)
  expect(await openedBy(header({ target }, { circleInfo, linkCard: { name: '圈' } }))).toEqual([target])
  expect(onClickCard).not.toHaveBeenCalled()
  // With no address nothing is recorded either: the given pings stay unsent and the card's
  // callback runs instead.
  expect(await openedBy(header(pings))).toEqual([])
  expect(onClickCard).toHaveBeenCalled()
})

test('an author line opens one page, and none of who is anonymous', async () => {
  const clickPing = vi.fn()
  const line = (info: PostHeader) => <ContentAuthorLine info={{ title: '陈述白', ...info }} clickPing={clickPing} />
  expect(await openedBy(line({ target }))).toEqual([target])
  expect(await openedBy(line({ target, is_anony: 1 }))).toEqual([])
  expect(await openedBy(line({}))).toEqual([])
  // One for the first line alone: being anonymous or having no target stops the ping as well as
  // the page.
  expect(clickPing).toHaveBeenCalledTimes(1)

  // The name is now a marked run; it must open nothing for an anonymous author and no second page
  // beside the target.
  const title = '<dref t=1 v=1005>陈述白</dref>'
  expect(await openedBy(line({ title, is_anony: 1 }))).toEqual([])
  expect(await openedBy(line({ title, target }))).toEqual([target])
  expect(clickPing).toHaveBeenCalledTimes(2)
})

/** The page was opened from the feed of friends. */
function FromFriends({ children }: PropsWithChildren) {
  // Copies the page and changes just the query, so the rest stays as `openPage` set it; it must
  // therefore be drawn inside an open page.
  const page = usePageContext()
  return (
    <PageContext value={{ ...page, req: { ...page.req, query: { frm: 'social_feed_list' } } }}>{children}</PageContext>
  )
}

test('the nickname that friends know leads to the author too', async () => {
  const avatar_card = { extra_author_info: { nickname: '小陈' } }
  const line = (info: PostHeader) => (
    <FromFriends>
      <ContentAuthorLine info={{ target, avatar_card, ...info }} />
    </FromFriends>
  )
  expect(await openedBy(line({}), '小陈')).toEqual([target])
  expect(await openedBy(line({ is_anony: 1 }), '小陈')).toEqual([])
})

// Plain words and later runs drop out; a title with no run at all leaves the identity alone.
test('a static name is its first marked run', async () => {
  const line = (title: string) => <ContentAuthorLine isStatic info={{ title, desc: '架构师' }} />
  expect(await words(line('甲<dref t=2>陈述白</dref>乙<dref t=2>丙</dref>'))).toBe('陈述白架构师')
  expect(await words(line('陈述白'))).toBe('架构师')
})

test('a blank title of one’s own hides no identity', async () => {
  expect(await words(<ContentAuthorLine info={{ title: '陈述白', desc: '架构师', custom_title: ' ' }} />)).toBe(
    '陈述白架构师',
  )
})

test.each([
  ['the name', {}, '陈述白✓'],
  ['company and position', { compos: '架构师' }, '陈述白架构师✓'],
  ['nothing that the member wrote', { compos: '架构师', custom_title: '写得少' }, '陈述白写得少'],
  ['company and position, where the own title is blank', { compos: '架构师', custom_title: ' ' }, '陈述白架构师✓'],
])('a verified identity marks %s', async (_case, user, text) => {
  const { container } = await openPage(<FeedUserRow u={{ name: '陈述白', judge: 1, ...user }} />)
  // The mark is known by its label, which is not part of the text, so each is swapped for a ✓ that
  // the comparison can see.
  for (const mark of container.querySelectorAll('[aria-label="已认证"]')) mark.replaceWith('✓')
  expect(container.textContent).toBe(text)
})

test('a card’s header hands on what the member does to the card', async () => {
  const did: unknown[][] = []
  // Makes a callback that adds its own name and arguments to `did`, so one list holds the order
  // across all four.
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void did.push([name, ...args])
  const { getByLabelText, getByText } = await openPage(
    <FeedHeaderCore
      styleData={{ header: { title: '陈述白', target } }}
      unWillData={[
        { text: '举报', type: -1 },
        { text: '太水', type: 3 },
      ]}
      showDelBtn
      onClickHeader={note('header')}
      onDelCard={note('delete')}
      onClickUnwillIcon={note('icon')}
      onClickUnwillItem={note('reason')}
    />,
  )
  fireEvent.click(getByText('陈述白'))
  fireEvent.click(getByLabelText('删除'))
  fireEvent.click(getByLabelText('不感兴趣'))
  fireEvent.click(await screen.findByText('太水'))
  // The reason arrives through a callback after the tap, hence the wait. It has no toast, so
  // undefined comes with it.
  await vi.waitFor(() => expect(did.at(-1)).toEqual(['reason', expect.objectContaining({ type: 3 }), undefined]))
  expect(did.map(([name]) => name)).toEqual(['header', 'delete', 'icon', 'reason'])
})
