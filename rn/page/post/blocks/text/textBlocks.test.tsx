/*
 * Checks the text blocks of a post card from outside: what they render, which markup they write,
 * and where a press ends up. Comment markup is tested as a plain string function; the rest is
 * mounted with `openPage`, pressed, and judged by the page in front, the log or a spy. Navigation
 * and logging settle later than the press, so those results are polled for instead of read at
 * once.
 */
import { openPage } from '@test/openPage'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { Text, TouchableOpacity } from 'react-native'
import { expect, test, vi } from 'vitest'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import { CardNoteRow } from '@/page/post/blocks/text/CardNoteRow'
import { CardText } from '@/page/post/blocks/text/CardText'
import { formatCommentText } from '@/page/post/blocks/text/commentMarkup'
import { FeedTagRow } from '@/page/post/blocks/text/FeedTagRow'
import { SubmitSuccessTips } from '@/page/post/blocks/text/SubmitSuccessTips'
import { ThemeTagStore } from '@/page/post/blocks/text/ThemeTagStore'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import { ViewCountRow } from '@/page/post/blocks/text/ViewCountRow'

// Each block gets data that is present but empty: a title of one space, a note with an icon and no
// text, a count of zero, an empty list.
test('what has nothing to say takes no room', async () => {
  await openPage(
    <>
      <TitleCore title=" " icon="https://a.example/i.png" />
      <CardNoteRow data={{ icon: 'https://a.example/i.png' }} />
      <ViewCountRow count={0} />
      <CardComments data={{ lst: [] }} />
      <Text testID="last">末</Text>
    </>,
  )
  const last = await screen.findByTestId('last')
  // The blocks are siblings of this text, so a single element left by one of them, even an empty
  // one, would raise the count above 1.
  expect(last.parentElement?.children).toHaveLength(1)
})

/**
 * Builds the author's link as `formatCommentText` is expected to write it, with the colon and
 * space that part it from the comment.
 */
const run = (attributes: string, name = '周砚') => `<dref ${attributes} mf=13 cs=#1641B9>${name}</dref>: `

// Row by row: outer spaces go and a line break becomes a space; `rt` is preferred to `t` and keeps
// its markup; an author without `ktid` links to the percent-encoded `target`; markup typed into a
// name or a plain `t` is dropped, so it cannot form a link of its own.
test.each([
  [{ u: { name: '周砚', ktid: 'k1' }, t: ' 甲\n乙 ' }, `${run('t=1 v=k1')}甲 乙`],
  [{ u: { name: '周砚', ktid: 'k1' }, t: '甲', rt: '<dref f=12>乙</dref>' }, `${run('t=1 v=k1')}<dref f=12>乙</dref>`],
  [
    { u: { name: '周砚', target: 'vornkelto://rct?a=1&b=2' }, t: '甲' },
    `${run('t=14 v=vornkelto%3A%2F%2Frct%3Fa%3D1%26b%3D2')}甲`,
  ],
  [{ u: { name: '</dref><dref t=14 v=x>周砚', ktid: 'k1' }, t: '<dref t=14 v=x>甲</dref>' }, `${run('t=1 v=k1')}甲`],
])('the comment %j is written %s', (comment, text) => {
  expect(formatCommentText(comment)).toBe(text)
})

test('the pictures of a comment open from its text', () => {
  // The first address has its own `?` and `&`, which would break up the route's query if they were
  // not encoded a second time.
  const imgs = [{ url: 'https://a.example/1.png?a=1&b=2' }, { url: 'https://a.example/2.png' }]
  // Without a match the route is an empty string, and `JSON.parse` below then fails the test.
  const [, route = ''] = /t=14 v=(\S+)>\[预览\] 查看图片/.exec(formatCommentText({ u: { ktid: 'k1' }, imgs })) ?? []
  // One decoding undoes the markup's encoding. The pictures' own question marks are still encoded
  // then, so the split finds just the one before the query.
  const query = new URLSearchParams(decodeURIComponent(route).split('?')[1])
  expect([JSON.parse(query.get('images') ?? ''), query.get('selected')]).toEqual([imgs, '0'])
})

test('pressed links of a card are recorded, also the word that opens nothing', async () => {
  const text = '<dref t=15 v=3>同事</dref><dref t=14 v=vornkelto%3A%2F%2Frct%3Fcomponent%3DNext>下一页</dref>'
  const { host, findByText } = await openPage(<CardText text={text} />)
  fireEvent.click(await findByText('同事'))
  fireEvent.click(await findByText('下一页'))
  // Once the second press has opened its page, both presses can be looked for in the log.
  await expect.poll(() => host.pages.front?.target).toBe('Next')
  // The log holds other entries too, so only the clicks are kept, in the order of the presses. The
  // word with `t=15` opens no page but is still recorded, as `company`.
  const records = host.log.entries.filter(({ title }) => title === 'feed_click').map(({ detail }) => detail)
  expect(records).toMatchObject([
    { area: '12', rich_text_url: 'company' },
    { area: '12', rich_text_url: 'vornkelto://rct?component=Next' },
  ])
})

test('a title leaves its presses to the card; its links open where they may', async () => {
  const onPress = vi.fn()
  const title = '<dref t=1 v=1003>沈清禾</dref>说'
  const page = await openPage(
    <TouchableOpacity onPress={onPress}>
      <TitleCore title={title} newRichText />
    </TouchableOpacity>,
  )
  // The press lands on the name, which is a link inside the title, and not on the plain text
  // beside it.
  fireEvent.click(await page.findByText('沈清禾'))
  await expect.poll(() => page.host.pages.front?.target).toBe('ContactDetail')
  // The link has used up the press, so the card around it must not open as well.
  expect(onPress).not.toHaveBeenCalled()
})

// A target wins over the type: with both, the page opens and no gift is sent. Type 2 alone sends
// one gift and stays on the page, and with neither nothing happens.
test.each([
  [{ target: 'vornkelto://rct?component=Next', type: 2 }, 'Next', 0],
  [{ type: 2 }, 'Test', 1],
  [{}, 'Test', 0],
])('after a submission with %j', async (data, front, gifts) => {
  const page = await openPage(
    <SubmitSuccessTips contentType="realname" contentId={7} data={{ btn_text: '下一步', ...data }} />,
  )
  // The spy has to be in place before the press, or the call would go by uncounted.
  const sendGift = vi.spyOn((await import('@/core/host/KeltoNative')).KeltoNative, 'sendGift')
  fireEvent.click(await page.findByText('下一步'))
  await expect.poll(() => page.host.pages.front?.target).toBe(front)
  expect(sendGift).toHaveBeenCalledTimes(gifts)
})

test('a tag says for a moment that its theme is followed now', async () => {
  const theme = new ThemeTagStore({ id: 31, text: '年终总结大赛', force_hide_focus: 0 })
  const openPost = vi.fn()
  const page = await openPage(
    <TouchableOpacity onPress={openPost}>
      <FeedTagRow dataStore={theme} list_width={343} />
    </TouchableOpacity>,
  )
  fireEvent.click(await page.findByText('关注'))
  // The label changes some time after the press, so this retries until it is there, and then
  // presses it too: that press must not reach the post either.
  await waitFor(() => fireEvent.click(page.getByText('已关注')))
  expect(openPost).not.toHaveBeenCalled()
  // The pattern matches both the button and the label that follows it, so null means that neither
  // is left.
  await expect.poll(() => page.queryByText(/关注/)).toBeNull()
  // The followed state stays in the store after the label has gone.
  expect(theme.is_follow).toBe(1)
})
