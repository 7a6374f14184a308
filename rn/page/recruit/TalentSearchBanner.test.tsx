/*
 * Checks for both banners that a tap on the title and a tap on the button each open the talent
 * search page.
 */
import { passTime } from '@test/clock'
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { fireEvent, render } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CompactTalentSearchBanner, TalentSearchBanner } from '@/page/recruit/TalentSearchBanner'

const data = {
  title: '搜索人才',
  users: [],
  button: { text: '立即申请', target: 'vornkelto://rct?component=JobTalentSearch' },
}

test.each([TalentSearchBanner, CompactTalentSearchBanner])(
  'the title and the button lead to the same',
  async Banner => {
    const host = startHost()
    const view = render(<Banner data={data} />, { wrapper: inPage() })
    for (const [at, words] of ['搜索人才', '立即申请'].entries()) {
      fireEvent.click(view.getByText(words))
      // Opened pages add up, one after the first tap and two after the second. They open
      // asynchronously, hence the poll.
      await expect.poll(() => host.pages.pages).toHaveLength(at + 1)
      expect(host.pages.front?.target).toBe('JobTalentSearch')
      // Keeps the taps a second apart on the test's clock, so that the second is no quick repeat
      // of the first.
      passTime(1000)
    }
  },
)
