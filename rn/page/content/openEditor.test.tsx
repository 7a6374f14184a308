/*
 * Checks that hasty taps lead to one profile request and one editor. Replies about the level are
 * held in `levels` until the test releases the first.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each([
  ['BigCompanyExposureList?list_type=expose&target_circle_cid=302', ['去实习圈招人']],
  ['HeadLineDetail?fid=53901', ['3条观点', '发表观点']],
])('%s: tapped again while the level of the profile is asked, %j opens one editor', async (screen, way) => {
  const levels: (() => void)[] = []
  const page = await openPage(screen, {
    answer: (path, reply) =>
      path.includes('get_profile_level') ? new Promise(answer => levels.push(() => answer(reply))) : reply,
  })
  // Every text but the last is a step on the way; with a single text the loop does nothing.
  for (const text of way.slice(0, -1)) fireEvent.click(await page.findByText(text))
  const button = await page.findByText(way.at(-1) as string)
  for (const _tap of [1, 2, 3]) {
    fireEvent.click(button)
    passTime(1000)
  }
  await expect.poll(() => levels).toHaveLength(1)
  levels[0]?.()
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'editor' }])
  // Asked again at the end, since a waiting tap could have sent a second request after the first
  // reply.
  expect(levels).toHaveLength(1)
})
