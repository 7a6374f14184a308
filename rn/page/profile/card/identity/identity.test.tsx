/*
 * Checks the choice of an identity on two levels. The first tests call the plain functions with
 * small made-up records and compare ids. The later ones open the card's edit page and go through
 * the choosers as a member would, reading the result from the names of the buttons and from the
 * toast.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { pickOnWheels } from '@test/pickOnWheels'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { broadcastExpChange } from '@/page/person/editExperience'
import { candidatesOf, endsTooEarly, experiencesFor } from '@/page/profile/card/identity/currentExperiences'

/**
 * No leading zero, as in the records: '2022-5'.
 */
const month = (months: number) => dayjs().add(months, 'month').format('YYYY-M')

/**
 * Job 3 has status 2 but nothing under review, so it is still offered. Job 4 has both and is left
 * out, unless the card shows it.
 */
const jobs = [
  { id: 1, company: '鹿栈', position: '编辑', end_date: '至今' },
  { id: 2, company: '青鸟', position: '编辑', end_date: '2020-1' },
  { id: 3, company: '白塔', position: '主播', end_date: '', status: 2 },
  { id: 4, company: '芦灯', position: '主播', end_date: '', status: 2, sus_company: '芦灯科技' },
]
/**
 * Studies that end this month are over; those that end next month still count.
 */
const studies = [
  { id: 5, school: '临江大学', department: '中文', end_date: month(0) },
  { id: 6, school: '临江大学', department: '新闻', end_date: month(1) },
]

// Each row has a card, the ids in the expected order and the id that comes first, if the card
// matches one.
test.each<[BusinessCard, number[], number?]>([
  [{}, [1, 3, 6]],
  [{ company: '白塔', position: '主播' }, [3, 1, 6], 3],
  [{ company: '前青鸟', position: '编辑', identity_type: 2 }, [2, 1, 3, 6], 2],
  // Its company does not begin with a "前", though the card is one of former days.
  [{ company: '青鸟', position: '编辑', former: 1 }, [2, 1, 3, 6], 2],
  // Once picked, the company is the whole name.
  [{ company: '前青鸟', position: '编辑', identity_type: 2, card_exp_updated: 1 }, [1, 3, 6]],
  [{ company: '芦灯', position: '主播' }, [4, 1, 3, 6], 4],
  [{ company: '临江大学', position: '中文' }, [5, 1, 3, 6], 5],
  // Picking another one leaves the first in its place.
  [{ company: '临江大学', position: '新闻', card_exp_id: 1, card_exp_updated: 1 }, [1, 3, 6], 1],
])('whose card says %j chooses from %j', (card, ids, firstId) => {
  // What is left beside the list is `firstId` alone, undefined where nothing matches.
  const { list, ...first } = candidatesOf({ work_exp: jobs, education: studies }, card)
  expect(list.map(({ id }) => id)).toEqual(ids)
  expect(first).toEqual({ firstId })
})

test('each kind of identity has its experiences', () => {
  // Taken from the clock, so that studies 7 ended last year whenever the test runs.
  const year = dayjs().year()
  const job = { status: 1, company: '鹿栈' }
  const user: UserV3 = {
    work_exp: [
      { ...job, id: 1, end_date: '至今' },
      { ...job, id: 2, end_date: '', freelance: 1 },
      { ...job, id: 3, end_date: '2020-1' },
      { ...job, id: 4, end_date: '2020-1' },
      { ...job, id: 5, end_date: '2018-1' },
      { id: 6, end_date: '至今', status: 2 },
    ],
    education: [
      { id: 7, status: 1, end_date: `${year - 1}-12` },
      { id: 8, status: 1, end_date: `${year}-1` },
      { id: 9, status: 1, end_date: '至今' },
    ],
  }
  const idsOf = (type: number) => experiencesFor[type]?.(user, Date.now()).map(({ id }) => id)
  // In order: in service, left, freelance, student. For who has left, the first ended job gives
  // '2020-1', so 3 and 4 follow the current 1 and 2, while 5 from 2018 drops out. Studies 8 count
  // for the whole year in which they end.
  expect([1, 2, 3, 4].map(idsOf)).toEqual([[1], [1, 2, 3, 4], [2], [8, 9]])
})

test('a job cannot end before it began', () => {
  // '2020-03' and '2020-3' are the same month, and a job may end in the month in which it began.
  // No start allows any end; a start that cannot be compared, '去年', refuses it.
  const ends = ['2019-12', '2020-03', '2020-04'].map(end => endsTooEarly(end, { start_date: '2020-3' }))
  expect([...ends, endsTooEarly('2020-3', {}), endsTooEarly('2020-3', { start_date: '去年' })]).toEqual([
    true,
    false,
    false,
    false,
    true,
  ])
})

const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const tap = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))
const pick = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('radio', { name }))

test('who has left his job says when; a job of today brings the industry back', async () => {
  const card = await openPage('EditBusinessCard?showHeadline=true')
  // The chooser is opened anew each time, then the button of the matching job, then the wheels.
  const end = async (year: string, job = /^已离职.*盐粒/) => {
    await tap(/^当前身份/)
    await tap(job)
    await pickOnWheels(card, '选择离职时间', [year, '3月'])
  }
  // This end lies before the start and is refused, so the same job can be ended again below.
  await end('2020年')
  await waitFor(() => expect(toast(card)).toBe('离职时间不能小于入职时间'))
  await end('2024年')
  await waitFor(() => expect(toast(card)).toBe('时间修改成功'))
  await pick(/产品经理/)
  // The company now has a '前' before it, and the industry is empty again.
  await card.findByRole('button', { name: '当前身份 前杭州盐粒音画科技有限公司/产品经理 (离职)' })
  card.getByRole('button', { name: '行业 请选择' })

  await tap(/^当前身份/)
  await pick(/主播/)
  await card.findByRole('button', { name: '当前身份 独立播客《下班以后》/主播 (在职)' })
  card.getByRole('button', { name: '行业 工具软件' })

  // Who corrects the job that he has picked corrects the card.
  const own = await getMyInfoPromise()
  // The broadcast names just the id and the kind of experience, so the new position is put in the
  // member's info before it.
  const renamed = own?.work_exp?.map(job => (job.id === 10012 ? { ...job, position: '制作人' } : job))
  KeltoNative.updateMyInfo?.({ ...own, work_exp: renamed }, true)
  broadcastExpChange({ id: 10012, isWork: true })
  await card.findByRole('button', { name: '当前身份 独立播客《下班以后》/制作人 (在职)' })
  await end('2025年', /^已离职.*独立/)
  // The picked job is ended without being picked again, and the card follows.
  await card.findByRole('button', { name: '当前身份 前独立播客《下班以后》/制作人 (离职)' })
})

test('the selector takes an experience once it can stand for the kind of identity', async () => {
  const card = await openPage('EditBusinessCard?showHeadline=true', { account: 'freelancer' })
  await tap('当前身份 请选择')
  await tap('更改身份')
  await pick('离职')
  await screen.findByText('请补充离职时间')
  // There can be more than one button of this name, where a query for a single one would throw;
  // the last is pressed.
  const save = () => fireEvent.click(screen.getAllByRole('button', { name: '保存' }).at(-1) as HTMLElement)
  save()
  // With the hint showing and nothing chosen, saving is answered by a toast.
  await waitFor(() => expect(toast(card)).toBe('请选择一段经历'))
  await tap('更改身份')
  await pick('自由职业')
  // The hint belongs to the kind '离职' and goes when another is chosen.
  expect(screen.queryByText('请补充离职时间')).toBeNull()
  await pick(/自由译者/)
  save()
  await card.findByRole('button', { name: '当前身份 自由译者 (自由职业)' })
  card.getByRole('button', { name: '行业 翻译' })
})
