/*
 * Plays the two job steps of the guide against a test host with scripted replies. `playMember`
 * stands for the server's side and keeps what was saved; `fillIn` is the member's side, from the
 * refused tap to the sent form. The tests then compare the page stack with the ending that the
 * server chose.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'

const wishes = 'GlobalIntentionGuide?from=guide_job_preference_complete'
const status = 'GlobalApplyJobGuide?from=guide_resume_for_job_status'

const targets = ({ host }: OpenedPage) => host.pages.pages.map(({ target }) => target)
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

async function openAbove(target: string, switches = {}) {
  const below = await openPage('AccountSettings', switches)
  below.host.open(target)
  return below.openTop()
}

/**
 * Has no `position_info`, so `missingParts` answers `['position']` and the form asks for nothing
 * else.
 */
const known = { address_info: [{ province: '上海', city: '浦东' }], salary_info: { salary_name: '20k-30k' } }

/** Somebody who lacks a position alone. `ending` is how the server goes on. */
function playMember(ending: object) {
  const saved: object[] = []
  return {
    saved,
    answer(path: string, reply: unknown) {
      if (path.includes('opportunity/info_v2')) return { result: 'ok', ...known }
      if (!path.includes('save_guide_job_info')) return reply
      // The choices travel as JSON in the query of the address. Each save adds an entry, so the
      // length of the list shows how often it was sent.
      saved.push(JSON.parse(new URLSearchParams(path.split('?')[1]).get('infos') ?? ''))
      return { result: 'ok', ...ending }
    },
  }
}

async function fillIn(page: OpenedPage) {
  await page.findByText('请选择职位')
  // The salary is stored already and must not be asked for again.
  expect(page.queryByText('期望薪资')).toBeNull()
  fireEvent.click(page.getByText('下一步'))
  await waitFor(() => expect(toast(page)).toBe('请选择期望职位'))
  // Sends the choice by broadcast, so the page that offers the positions need not be opened.
  positionTypeChosen.send({ position_type: { 0: '产品', 1: '产品经理', 2: '数据产品经理' } } as never)
  await page.findByText('数据产品经理')
  await new Promise(resolve => setTimeout(resolve, 260))
  fireEvent.click(page.getByText('下一步'))
  // A second tap without a pause, to show that the form is sent once.
  fireEvent.click(page.getByText('下一步'))
}

test('only what was missing is saved, once, and the guide is over', async () => {
  const { saved, answer } = playMember({})
  const page = await openAbove(wishes, { answer })
  await fillIn(page)
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings']))
  const levels = '产品,产品经理,数据产品经理'
  const position_info2 = [{ name: '数据产品经理', major_level: levels, is_from_profile: false }]
  // One entry in spite of two taps, and neither place nor salary in it, because only the missing
  // part is sent.
  expect(saved).toEqual([{ position_info: ['数据产品经理'], position_info2 }])
})

test('where the server says so, the guide goes on', async () => {
  const member = playMember({ continue_guide: 1 })
  // Names the job status step as the next one, which `getNextComponent` finds under
  // GlobalApplyJobGuide. Other requests fall through to the played member.
  const answer = (path: string, reply: unknown) =>
    path.includes('tutorial_update')
      ? { result: 'ok', context: { guide_type: 'guide_resume_for_job_status' } }
      : member.answer(path, reply)
  const page = await openAbove(wishes, { answer })
  await fillIn(page)
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings', 'GlobalApplyJobGuide']))
  expect(page.host.log.entries.some(({ title }) => title.includes('tutorial_callback'))).toBe(true)
})

test('a gift is offered, and leads to where it is claimed', async () => {
  const page = await openAbove(wishes, { answer: playMember({ has_gift: 1 }).answer })
  await fillIn(page)
  fireEvent.click(await page.findByText('领取新人福利'))
  await waitFor(() => expect(targets(page)).toHaveLength(2))
  expect(targets(page)[1]).toContain('uh_memlist')
})

test('the state of the search is saved and leads on; when that fails the question stays', async () => {
  const page = await openAbove(status)
  fireEvent.click(await page.findByText('关注行情'))
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings', 'GlobalIntentionGuide']))

  const failing = await openAbove(status)
  await failing.findByText('关注行情')
  // Switched only after the page is built, so that it is the save that fails and not the opening.
  failing.host.switches.mood = 'failing'
  fireEvent.click(failing.getByText('关注行情'))
  await waitFor(() => expect(toast(failing)).toBeTruthy())
  expect(targets(failing)).toEqual(['AccountSettings', 'GlobalApplyJobGuide'])
})

testDamagedReplies('info_v2', answer => openPage(wishes, { answer }))
