/*
 * Checks that an answer which arrives after the profile has unmounted still reaches the other
 * pages. Each case holds back the reply to one request, unmounts the page, releases the reply and
 * looks for the broadcast in the host's log. A toast must not appear, since the page it belongs to
 * is gone.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { cleanup, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const call = async (page: OpenedPage) => {
  fireEvent.click(await page.findByText('打电话'))
  await answerHost(page.host)
}
const like = async (page: OpenedPage) => {
  fireEvent.click((await page.findAllByRole('button', { name: /^赞/ }))[0] as HTMLElement)
}

test.each([
  ['a call', 'ContactDetail?uid=1005&dstu=1005', call, 'reach_final', 'update_virtual_phone_call_button_status'],
  ['a like', 'ContactDetail?uid=1001&dstu=1001', like, 'evaluation/like', 'profile_comment_list_like_change'],
])(
  '%s that is answered after the profile has closed is told to the pages below',
  async (_name, profile, act, path, news) => {
    // Holds the release of each delayed reply; requests for other paths are answered at once.
    const answers: (() => void)[] = []
    const page = await openPage(profile, {
      answer: (asked, reply) =>
        asked.includes(path) ? new Promise(answer => answers.push(() => answer(reply))) : reply,
    })
    await act(page)
    // Unmounting before the request is out would test nothing.
    await expect.poll(() => answers).toHaveLength(1)
    cleanup()
    answers[0]?.()
    await expect.poll(() => page.host.log.entries.map(({ title }) => title)).toContain(news)
    expect(page.host.overlays.toast).toBeUndefined()
  },
)
