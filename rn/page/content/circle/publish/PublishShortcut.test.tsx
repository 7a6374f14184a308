/*
 * Checks what the shortcut records and reports when it is tapped, and how its box unfolds and
 * folds over time. Each test opens the component through `openShortcut`, which gathers the
 * callbacks in one list, so that their order can be compared as well as their arguments.
 */
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { PublishShortcut } from '@/page/content/circle/publish/PublishShortcut'

type Props = Parameters<typeof PublishShortcut>[0]

/**
 * The given props come after the defaults and replace them. `recorded` reads the details of one
 * event from the log of the host.
 */
async function openShortcut(props: Partial<Props>) {
  const calls: string[] = []
  const page = await openPage(
    <PublishShortcut
      webcid="302"
      hasButton
      onPress={isGuide => calls.push(`press ${isGuide}`)}
      handleAnimationfinished={() => calls.push('folded')}
      onGuideFinished={() => calls.push('finished')}
      {...props}
    />,
  )
  const recorded = (event: string) =>
    page.host.log.entries.filter(({ title }) => title === event).map(({ detail }) => detail)
  return { page, calls, recorded }
}

const taps = { circle_id: '302', circle_type: 5 }

test.each([
  ['发布', { is_guide: 0, shortcut_type: '' }, {}],
  ['发布', { is_guide: 0, shortcut_type: '', type: 'burn_after_read' }, { isBurnAfterRead: true }],
  ['今天过得怎么样？和同事说说吧', { is_guide: 1, shortcut_type: 'daily_guide' }, {}],
  [
    '说说看',
    { is_guide: 1, shortcut_type: 'ai_textbox_exit' },
    { guide_type: 'ai_textbox_exit', guide_text: '说说看' },
  ],
])('a tap on %s is recorded as %o', async (target, fields, { isBurnAfterRead, ...guide }: Record<string, unknown>) => {
  const { page, calls, recorded } = await openShortcut({
    isBurnAfterRead: Boolean(isBurnAfterRead),
    guide: { show_text: 1, ...guide },
  })
  // A target is sought as a label first and as visible text after that, so one table serves both
  // the button and the box.
  fireEvent.click(page.queryByLabelText(target) ?? page.getByText(target))
  await expect.poll(() => calls).toEqual([`press ${fields.is_guide}`])
  expect(recorded('shortcut_textbox_click')).toEqual([{ ...taps, ...fields }])
})

test('the box unfolds once, however often it is laid out, rests for seven seconds and folds', async () => {
  vi.useFakeTimers()
  const { page, calls, recorded } = await openShortcut({ guide: { show_text: 1 } })
  const row = page.getByText(/今天过得怎么样/).closest('[role="button"]')
  // The second height must change nothing: the box keeps its first one, and a single show event is
  // expected.
  for (const height of [44, 64]) layOut(row, { width: 300, height })
  expect(recorded('shortcut_textbox_aitext_show')).toEqual([{ ...taps, shortcut_type: 'daily_guide' }])
  // 6900 is just short of the rest of 7000, and 200 more pass it. The animations must take no time
  // here, for with their durations the folding would end at 1300 + 7000 + 600 = 8900.
  await act(() => vi.advanceTimersByTimeAsync(6900))
  expect(calls).toEqual([])
  await act(() => vi.advanceTimersByTimeAsync(200))
  expect(calls).toEqual(['folded', 'finished'])
})
