/*
 * Checks the grade that createProp computes and the tasks it lists, down to the page that each
 * tested goto opens. The shared profile and completion record feed a small helper that returns the
 * tasks for given entries. Opening is tested against a started host whose page stack shows what
 * arrived; the texts are compared directly.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { createProp } from '@/page/person/createProp'

/**
 * The rate is cut to whole percent before the division: 62.5 becomes 62, then 0.62, while
 * completion_rate keeps 62.5.
 */
const profileCompletion = { completion_rate: 62.5, base_info_complete: 1 }
/**
 * Job 8 is the current one, so the tags task must take company and tags from it and not from job
 * 7, which comes first.
 */
const uinfo = {
  id: 1001,
  avatar: 'a.png',
  figure: 1,
  work_exp: [{ id: 7 }, { id: 8, cur: 1, company: '青鸟', position: '产品经理', tags: ['增长', '硬件'] }],
}

const tasksFor = (...entries: { guide_type: string; [field: string]: unknown }[]) =>
  createProp({ uinfo, profileCompletion, profile_completion_context: entries })?.swipableCardsList ?? []

test('a profile that the server did not grade has no grade', () => {
  // Without base_info_complete there is no grade, whatever the rate says.
  expect(createProp({ uinfo, profileCompletion: { completion_rate: 40 } })).toBeUndefined()
  expect(createProp({ profileCompletion })).toEqual({
    completedPercent: 0.62,
    completion_rate: 62.5,
    swipableCardsList: [],
  })
})

test('each task opens what completes it', async () => {
  const host = startHost()
  const opened = async (guide_type: string, fields: object = {}) => {
    const [task] = tasksFor({ guide_type: `profile_completion_for_${guide_type}`, ...fields })
    // Counted before goto, because a page may open later: the card editor first awaits the host's
    // answer. Polling for one more page covers both cases.
    const before = host.pages.pages.length
    task?.goto({ from: 'here' })
    await expect.poll(() => host.pages.pages.length).toBe(before + 1)
    const { target, req } = host.pages.front ?? {}
    // Flattened so that a test can name a field wherever it travelled; on a clash the query wins.
    return { target, ...req, ...req?.query }
  }
  expect(await opened('baseinfo')).toMatchObject({ target: 'EditBusinessCard', from: 'here' })
  expect(await opened('education')).toMatchObject({ target: 'EditEduExp', from: 'here', id: 0 })
  expect(await opened('non_exp')).toMatchObject({ target: 'EditWorkExp', from: 'here', id: -1 })
  for (const kind of ['invalid_date', 'tags_and_desc', 'incomplete_work_exp']) {
    expect(await opened(kind, { work_exp_id: 7 })).toMatchObject({ target: 'EditWorkExp', id: 7 })
  }
  expect(await opened('incomplete_edu_exp', { edu_exp_id: 9 })).toMatchObject({ target: 'EditEduExp', id: 9 })
  expect(await opened('avatar')).toMatchObject({ target: 'EditSelfAvatar', avatar: 'a.png' })
  expect(await opened('tags', { work_exp_id: 8 })).toMatchObject({
    target: 'SelectTag',
    company: '青鸟',
    tags: '增长,硬件',
    work_exp_id: 8,
  })
})

test('the words of a task', () => {
  const date = 'profile_completion_for_invalid_date'
  // The unknown kind drops out, while two entries of one kind both stay, which makes 2.
  expect(tasksFor({ guide_type: 'unheard_of' }, { guide_type: date }, { guide_type: date })).toHaveLength(2)

  const words = (guide_type: string, title?: string) => {
    const [task] = tasksFor({ guide_type: `profile_completion_for_${guide_type}`, title })
    return [task?.suggestion, task?.suggestionTitle]
  }
  // The title has 14 characters, so the cut at 13 leaves the comma for the second text.
  expect(words('tags', '补充更符合你能力的三个标签，')).toEqual(['补充更符合你能力的三个标签', '，'])
  expect(words('tags', '补充标签')).toEqual(['补充标签', ''])
  expect(words('incomplete_work_exp', '补全青鸟的经历，让人看到')).toEqual(['补全青鸟的经历', '发现机遇、人脉'])
  expect(words('incomplete_work_exp', '没有逗号')[0]).toBe('')
  // The title is undefined here, so the default applies and loses its comma.
  expect(words('incomplete_edu_exp')[0]).toBe('完善教育经历')

  // With inGuideUpdate the entry's button, title and sub_title replace the task's own texts uncut.
  const guide = { guide_type: date, button: '去补', title: '少了时间', sub_title: '补上它' }
  const { swipableCardsList = [] } =
    createProp({ profileCompletion, profile_completion_context: [guide], inGuideUpdate: true }) ?? {}
  expect(swipableCardsList[0]).toMatchObject({ txt: '去补', suggestion: '少了时间', suggestionTitle: '补上它' })
})
