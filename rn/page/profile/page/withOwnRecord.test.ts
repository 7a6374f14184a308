/*
 * Checks how the own record is laid over a shown profile: named values replace the old ones, and
 * the rest stays.
 */
import { expect, test } from 'vitest'
import { withOwnRecord } from '@/page/profile/page/withOwnRecord'

test('the own page shows what was saved, and keeps what the own record does not name', () => {
  const shown = {
    isMe: true,
    card: { id: 1, name: '林晚', company: '盐粒音画', cmf: 3 },
    uinfo: { id: 1, weibo_tags: ['录音'], headline: '慢慢来', custom_title: '听雨的人', city: '杭州' },
  }
  // Names neither company, headline nor weibo_tags, so all three must survive.
  const saved = { realname: '林晚晚', custom_title: '听风的人', city: '绍兴' }
  expect(withOwnRecord(shown, saved)).toMatchObject({
    card: { id: 1, name: '林晚晚', company: '盐粒音画', cmf: 3 },
    uinfo: { ...shown.uinfo, custom_title: '听风的人', city: '绍兴' },
  })
})

test('an empty field of the own record erases nothing', () => {
  const card = { id: 1, ktid: 'e-1', title: '作曲', rank: 3 }
  // Null and empty strings count as not named: ktid, title and rank keep 'e-1', '作曲' and 3.
  const saved = { realname: '林晚', ktid: null, title: null, rank: '' }
  expect(withOwnRecord({ card }, saved).card).toEqual({ ...card, name: '林晚', dist: 0 })
})
