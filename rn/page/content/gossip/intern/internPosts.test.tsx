/*
 * Checks how intern posts behave, from the wording of view counts and the preview of a resume to
 * whole cards that are drawn and tapped. The page tests run on a test host and then read what
 * reached it: toasts, opened pages, sheets and log entries. Those effects can come later than the
 * tap, hence the polling.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import { previewAttachResume } from '@/page/content/gossip/intern/previewAttachResume'
import { formatPromotionCount, promotionUnit } from '@/page/content/gossip/intern/promotion'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { specialTags } from '@/page/record/gossip/specialTags'

// The pairs sit on both sides of each change of unit and show the cut. For 99_999 the sum is
// 99_999 * 100 / 10_000 = 999.99, floored to 999, then 9.99; rounding would have given 10.
test.each([
  [9_999, '9999'],
  [10_000, '1万'],
  [10_050, '1万'],
  [99_999, '9.99万'],
  [100_000, '10万'],
  [123_456, '12.34万'],
  [150_000_000, '1.5亿'],
])('%i views are %s', (count, words) => {
  expect(formatPromotionCount(count) + promotionUnit(count)).toBe(words)
})

/**
 * The extension is in capitals because extensionOf has to lower it before it is compared.
 */
const pdf = { file_name: '简历.PDF', file_size: 10, file_url: 'https://f.example/1', file_id: 1 }
const reader = 'docreader'
const viewer = 'jobs/pdf/viewer?file=https%3A%2F%2Ff.example%2F1'
const notHere = '该简历暂不支持预览'
const onlyThese = '简历格式仅支持doc、docx、pdf、png、jpg'

// The third column names host methods to leave out. A size of 0 rules out the native reader, so
// the PDF goes to the viewer page, which a docx cannot use. The file of the phone loses both
// addresses in webAddress and has nothing to open. The last row fails on its format, which is
// checked before any address.
test.each([
  ['a PDF without a second address', pdf, [], reader],
  ['a PDF without a size', { ...pdf, file_size: 0 }, [], viewer],
  ['a PDF on an older host', pdf, ['open_native_doc_reader'], viewer],
  ['a text on an older host', { ...pdf, file_name: '简历.docx' }, ['open_native_doc_reader'], notHere],
  ['a file of the phone', { ...pdf, file_url: 'file:///data/x.pdf', file_pdf_url: 'javascript:x' }, [], notHere],
  ['a file of another kind', { ...pdf, file_name: '简历.txt', mime_type: 'text/plain' }, [], onlyThese],
])('%s', async (_case, resume, without, shown) => {
  const { host } = await openPage(null, { without })
  previewAttachResume(resume)
  // A refusal shows as a toast, a success as the page in front, so one expression covers both.
  // decodeURI leaves %3A and %2F as they are, which is why the expected viewer address keeps them.
  await expect.poll(() => host.overlays.toast?.text ?? decodeURI(host.pages.front?.target ?? '')).toContain(shown)
})

/**
 * `fields` come last and may replace the tags or the circle. The cast is needed since this is just
 * a part of a FeedItem.
 */
const special = (tags: string[], fields = {}) =>
  ({
    id: 5,
    egid: 'e5',
    text: '求一份实习',
    author_info: { name: '小鱼' },
    special_post_info: { tags, target_circle_cid: 302, target_circle_name: '盐粒音画', ...fields },
  }) as object as FeedItem

test.each(['求一份实习', '点赞'])(
  'a post of an intern among colleagues says where it is from, and %s leads to all who want to come',
  async target => {
    const page = await openPage(<GossipListCard feedData={special([specialTags.entry])} />)
    fireEvent.click(page.getByLabelText('说明'))
    expect(page.getByText(/对应用户无法进入到你的同事圈/)).toBeTruthy()
    const tapped = target === '点赞' ? page.getByLabelText(target) : await page.findByText(target)
    // Two taps with no wait between them act as a double tap, which must leave a single click
    // record below.
    for (let taps = 0; taps < 2; taps++) fireEvent.click(tapped)
    // The circle is the number 302 in the post and the text '302' in the query.
    await expect
      .poll(() => page.host.pages.front)
      .toMatchObject({
        target: 'BigCompanyExposureList',
        req: { query: { list_type: 'expose', bottom_button_text: '', target_circle_cid: '302' } },
      })
    const taps = page.host.log.entries.filter(({ title }) => title === 'company_circle.intern_card.click')
    expect(taps).toHaveLength(1)
  },
)

test('who deletes a post while companies see it is told so first', async () => {
  const post = { ...special([specialTags.exposed]), is_my_gossip: true }
  const { host, findByText } = await openPage(<GossipListCard feedData={post as FeedItem} />)
  // No mouse up follows: the press is held until the sheet appears.
  fireEvent.mouseDown(await findByText('求一份实习'), { button: 0 })
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'sheet' }])
  const [sheet] = host.overlays.shown
  // The check of `kind` narrows the type. If the sheet had no option to delete, no handler would
  // be passed and the last expectation would fail.
  if (sheet?.kind === 'sheet') host.overlays.close(sheet, sheet.options.find(({ text }) => text === '删除')?.onPress)
  await expect.poll(() => host.overlays.shown).toMatchObject([{ title: '此帖正在大厂曝光中，确认要删除吗？' }])
})

// The post has both tags in each case, so the resume alone decides what is drawn. With `true` it
// takes the whole place, and the file is named after the author, keeping just its extension. With
// 1 it does not count as a resume, and the direct-hire row and the numbers appear instead.
test('under a post stands its resume, or else what it leads to', async () => {
  const both = [specialTags.recruit, specialTags.exposed]
  const attach_resume = { file_name: '陈述白.pdf' }
  const draw = async (fields: object) =>
    (await openPage(<GossipListCard showRightIcon feedData={special(both, fields)} />)).container.textContent
  expect(await draw({ has_attach_resume: true, attach_resume })).toMatch(/小鱼的简历\.pdf查看简历$/)
  expect(await draw({ has_attach_resume: 1, attach_resume })).toMatch(
    /直招实习生简历已被推荐至盐粒音画同事圈.*0次曝光0人查看简历$/,
  )
})
