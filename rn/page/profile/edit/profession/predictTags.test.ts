/*
 * Checks the tracking record of the offered tags, with one tag for each of the four outcomes.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { analysisPredictTag, EDIT_EDU_EXP } from '@/page/profile/edit/profession/predictTags'

test('each offered tag is recorded with what became of it, and no secret with them', () => {
  const { log, member } = startHost()
  const tags = {
    predictTags: ['从未', '新选', '保留', '去掉'],
    oldSelectTags: ['保留', '去掉'],
    newSelectTags: ['新选', '保留'],
  }
  analysisPredictTag({ path: EDIT_EDU_EXP, ...tags, company: '' })
  // The tags are JSON text inside a record that is turned into JSON again, so their quotes are
  // escaped; the backslashes go before comparing.
  const record = JSON.stringify(log.entries.find(({ kind }) => kind === 'track')?.detail)
  expect(record.replaceAll('\\', '')).toContain(
    '[{"name":"从未","type":0},{"name":"新选","type":1},{"name":"保留","type":2},{"name":"去掉","type":3}]',
  )
  // An empty company must leave no field behind.
  expect(record).not.toMatch(new RegExp(`company|${member.access_token}`))
})
