/*
 * Checks the line counts, titles and texts that `postRules` gives for a post on a card. Two tables
 * hold card, post, options and the expected result; the last test takes the host's text view away.
 * Topics, pictures and video are bare stubs, as the rules ask whether they are there, not what
 * they hold.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { type PostCardName, postRules } from '@/page/post/blocks/text/postRules'

type Given = Parameters<typeof postRules>
const imgs = [{ url: 'a' }]
const video = { url: 'v' }
const global_topics = [{ id: 1 }]

// `numberOfLines: 0` counts as not given, so the pictures' 2 applies. Under a video
// `SocialPostCard` counts `global_topics` and `ProfessionFeedCard` counts `topics`, so the same
// `topics` give 2 lines on one and 1 on the other. An empty `vote.options` does not shorten the
// text.
test.each<[PostCardName, Given[1], Given[2], number]>([
  ['SocialPostCard', {}, {}, 3],
  ['SocialPostCard', { imgs }, {}, 2],
  ['SocialPostCard', { video, imgs }, {}, 2],
  ['SocialPostCard', { video, title: '题' }, {}, 1],
  ['SocialPostCard', { video, global_topics }, {}, 1],
  ['SocialPostCard', { video, topics: global_topics }, {}, 2],
  ['SocialPostCard', { imgs }, { numberOfLines: 4 }, 4],
  ['SocialPostCard', { imgs }, { numberOfLines: 0 }, 2],
  ['SocialPostCardBasic', { imgs }, {}, 6],
  ['PostCard', {}, {}, 5],
  ['PostCard', { link_card: { name: '圈子' } }, {}, 3],
  ['PostCard', { link_card: {} }, {}, 5],
  ['ClassicPostCard', { link_card: { name: '圈子' } }, {}, 5],
  ['ProfessionFeedCard', {}, {}, 4],
  ['ProfessionFeedCard', { imgs }, {}, 3],
  ['ProfessionFeedCard', { vote: { options: [] } }, {}, 4],
  ['ProfessionFeedCard', { is_job_qa: 1 }, {}, 3],
  ['ProfessionFeedCard', { video, is_job_qa: 1 }, {}, 2],
  ['ProfessionFeedCard', { video, topics: global_topics }, {}, 1],
])('%s gives %j with %j %i lines', (card, post, options, lines) => {
  expect(postRules(card, post, options).text.numberOfLines).toBe(lines)
})

const jobFeedConfig = {
  contentTitle: () => '岗位热招',
  contentText: (text?: string) => text || '发布职位',
  numberOfLines: 3,
}

// A post that is both job and cooperation takes its title from the job and its text from the
// cooperation; a share counts as neither. The text ' ' is cleaned to '' before `contentText` sees
// it, which then falls back to `发布职位`.
test.each<[PostCardName, Given[1], Given[2], title: string, text: string]>([
  ['SocialPostCard', { text: ' 甲\n \n\n乙 ' }, {}, '', '甲\n乙'],
  ['PostCard', { text: ' 甲\n\n乙 ' }, {}, '', '甲\n\n乙'],
  ['SocialPostCard', { is_job_card: 1, title: '招人', text: '甲' }, { jobFeedConfig }, '岗位热招', '甲'],
  ['SocialPostCard', { is_job_card: 1, text: ' ' }, { jobFeedConfig }, '岗位热招', '发布职位'],
  ['SocialPostCard', { is_job_card: 1, is_share: 1, title: '招人', text: '甲' }, { jobFeedConfig }, '招人', '甲'],
  ['SocialPostCard', { is_job_card: 1, is_cooperation_card: 1 }, { jobFeedConfig }, '岗位热招', '发布合作'],
  ['SocialPostCardBasic', { is_job_card: 1, text: '甲' }, {}, '', '发布职位'],
  ['SocialPostCardBasic', { is_cooperation_card: 1, text: '甲' }, {}, '', '甲'],
  ['PostCard', { is_job_card: 1, text: '甲' }, {}, '', '甲'],
  ['SocialPostCard', { video, title: '题', global_topics, text: '甲' }, { showTopics: true }, '题', ''],
  ['SocialPostCard', { video, title: '题', global_topics, text: '甲' }, {}, '题', '甲'],
])('%s writes %j with %j', (card, post, options, title, text) => {
  const written = postRules(card, post, options)
  expect([written.title, written.text.text]).toEqual([title, text])
})

test('a post that names its circle gets more lines where the script draws its text, but not in the newer form', () => {
  startHost({ without: ['KTRNRichTextView'] })
  // Without the host's view a linked post gets 5 lines; `newRichText` brings back 3, and a number
  // in the options wins over both.
  const lines = (options?: Given[2]) =>
    postRules('PostCard', { link_card: { name: '圈子' } }, options).text.numberOfLines
  expect([lines(), lines({ newRichText: true }), lines({ numberOfLines: 2 })]).toEqual([5, 3, 2])
})
