/*
 * Checks where a member ends up after saving a job, by opening the form through the host and
 * tapping its save button. Each test first opens a plain page below, so that a closed form leaves
 * a known page in front. The table covers the ways in with their targets and toasts, and the other
 * tests replace single server answers to reach the proof page and a refused hiding of the résumé.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'

const done = '保存成功'

// Each case gives the rest of the query, a piece of the target that must be in front, and the
// toast. Without a target the page below must be in front again; without words no toast may show.
test.each([
  ['', undefined, done],
  ['&from=influence_rank_list', undefined, done],
  ['&hideSaveToast=1', undefined, undefined],
  ['&from=certification_guide&origin_from=me', 'contact/auth_guide?id=10013', undefined],
  ['&from=rank_guide', 'contact/rank_detail?u2=1001', undefined],
  ['&pageName=new_project', 'profile/experience', done],
  ['&from=my_tab_auth_guide', 'profile/auth_detail?dstu=1001', done],
  ['&from=MyResume_profile_new&resume_privacy=1', undefined, done],
])('a saved job opened with "%s" leads to %s', async (query, target, words) => {
  const below = await openPage(<Text>下面</Text>)
  const { pages, overlays } = below.host
  below.host.open(`EditWorkExp?id=10013${query}`)
  const form = await below.openTop()
  // The form offers deletion only for a job with an id, so this text tells that the stored job has
  // come.
  await form.findByText('删除这段经历')
  fireEvent.click(form.getByText('保存'))

  // The form has to be gone before the front page says anything about where the save led.
  await waitFor(() => expect(pages.pages.map(({ react_id }) => react_id)).not.toContain(form.react_id))
  if (target) expect(pages.front?.target).toContain(target)
  else expect(pages.front?.react_id).toBe(below.react_id)
  expect(overlays.toast?.text).toBe(words)
})

test('who rises high in a large company is asked to prove it', async () => {
  const below = await openPage(<Text>下面</Text>, {
    answer: (path, reply) =>
      path.includes('check_big_company') ? { result: 'ok', is_big_company_goal_position: 1 } : reply,
  })
  below.host.open('EditWorkExp?id=10013')
  const form = await below.openTop()
  await form.findByText('删除这段经历')
  fireEvent.click(form.getByText('保存'))
  await waitFor(() => expect(below.host.pages.front?.target).toContain('profile_exp_big_company_goal_position_save'))
})

test('a résumé that is hidden from a company is hidden before anything leads on, and a refusal is told', async () => {
  let isRefusing = true
  const asked: string[] = []
  const below = await openPage(<Text>下面</Text>, {
    answer(path, reply) {
      if (/private_company|check_big_company/.test(path)) asked.push(path)
      if (path.includes('check_big_company')) return { result: 'ok', is_big_company_goal_position: 1 }
      return isRefusing && path.includes('private_company') ? { result: 'error', error_msg: '服务繁忙' } : reply
    },
  })
  const { pages, overlays } = below.host
  below.host.open('EditWorkExp?id=10013&from=MyResume_profile_new&resume_privacy=1')
  const form = await below.openTop()
  fireEvent.click(await form.findByLabelText('对该公司屏蔽简历'))
  fireEvent.click(form.getByText('保存'))
  await waitFor(() => expect(overlays.toast?.text).toBe('经历已保存，屏蔽简历未成功：服务繁忙'))
  expect(pages.front?.react_id).toBe(form.react_id)

  isRefusing = false
  // The save button ignores the second tap of a double tap, so the clock moves on before the next
  // attempt.
  passTime(1000)
  fireEvent.click(form.getByText('保存'))
  await waitFor(() => expect(pages.front?.target).toContain('profile_exp_big_company_goal_position_save'))
  // The order is the point: the refused attempt stopped before the company was asked about, and
  // the question came only after the second attempt had passed.
  expect(asked).toEqual([
    expect.stringContaining('set_privacy_open=1'),
    expect.stringContaining('set_privacy_open=1'),
    expect.stringContaining('check_big_company'),
  ])
})
