/*
 * Opens whole profile pages for different accounts and follows what a member or visitor can do
 * with the career on them, from the tap to the toast, the card or the page that opens. The last
 * test needs no page: it checks directly how a fresh record is merged with the one on show.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { mergeExpIntoUserInfo } from '@/page/profile/experience/mergeExpIntoUserInfo'

const profileOf = (id: number) => `ContactDetail?uid=${id}&dstu=${id}`

/**
 * Picks by the words on the wheels, so a test need not know their positions.
 */
async function chooseMonth({ host }: OpenedPage, year: string, month: string) {
  // Throwing makes waitFor try again until a picker is the first overlay.
  const picker = await waitFor(() => {
    const [shown] = host.overlays.shown
    if (shown?.kind !== 'picker') throw new Error('No picker')
    return shown
  })
  const texts = [year, month]
  // Each wheel is asked with the choices to its left: the first gets none, the second gets the
  // year. A word that is not on its wheel gives -1, which fails the next check before anything is
  // picked.
  const places = texts.map((text, at) => picker.wheels[at]?.(texts.slice(0, at)).indexOf(text) ?? -1)
  expect(places).not.toContain(-1)
  host.overlays.close(picker, () => picker.onPick(places, texts))
}

// The job starts in 2015.7, so March 2014 is refused and March 2016 is taken.
test('a card shows the end of a job as soon as it was chosen; one before its start is not saved', async () => {
  const own = await openPage(profileOf(1018), { account: 'lapsed' })
  const fill = async () => fireEvent.click(await own.findByRole('button', { name: '补充离职时间' }))
  await fill()
  await chooseMonth(own, '2014年', '3月')
  await waitFor(() => expect(own.host.overlays.toast?.text).toBe('离职时间不能小于入职时间'))
  // Moves the clock on between the two taps, since the button's handler is wrapped in useTapOnce.
  passTime(500)
  await fill()
  await chooseMonth(own, '2016年', '3月')
  await own.findByText('2015.7 - 2016.3')
  expect(own.queryByText('你有工作经历未设置结束时间')).toBeNull()
})

test('visitors read a career, and change nothing', async () => {
  const friend = await openPage(profileOf(1005))
  fireEvent.click(await friend.findByText('进入校友圈'))
  await expect.poll(() => friend.host.pages.front?.target).toContain('landing?fr=contact_detail&sid=705&org_id=11')
  for (const text of ['编辑', '添加']) expect(friend.queryByText(text)).toBeNull()
})

test('who has no job is asked for a new one', async () => {
  const own = await openPage(profileOf(1002), { account: 'newcomer' })
  fireEvent.click(await own.findByRole('button', { name: '添加职位' }))
  await expect
    .poll(() => own.host.pages.front)
    .toMatchObject({
      target: 'EditWorkExp',
      req: { id: -1, from: 'ContactDetail_profile_new', clickType: 'profile_work_exp_guide' },
    })
})

// The ids 12 and '12' match because both are compared as numbers. The fresh company wins, clogo
// survives from the shown job, job 3 disappears and job 4 comes in as it is.
test('fresh jobs keep what only the profile knows of them', () => {
  const shown = { work_exp: [{ id: 12, company: '鹿栈', clogo: 'sign' }, { id: 3 }], education: [] }
  const fresh = { work_exp: [{ id: '12', company: '盐粒' }, { id: 4 }], education: [] }
  expect(mergeExpIntoUserInfo(fresh, shown)).toEqual({
    work_exp: [{ id: '12', company: '盐粒', clogo: 'sign' }, { id: 4 }],
    education: [],
  })
  // Without education nothing is merged, and the very same object comes back.
  const partial = { work_exp: fresh.work_exp }
  expect(mergeExpIntoUserInfo(partial, shown)).toBe(partial)
  // Reading the id of null throws, which must also give back the untouched record.
  const damaged = { ...fresh, work_exp: [null as never] }
  expect(mergeExpIntoUserInfo(damaged, shown)).toBe(damaged)
})
