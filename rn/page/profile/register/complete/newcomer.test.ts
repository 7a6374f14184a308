/*
 * Checks the rules behind the newcomer pages without drawing them: which fault a page reports,
 * what a change between job and studies keeps, and which link comes next. The first table runs
 * against a started host, since a fault shows up as its toast. The rest call plain functions and
 * compare what they return.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { checkInfoFilled, pageNumbers } from '@/page/profile/register/complete/checkInfoFilled'
import { changeSide, infosOf, type NewcomerInfo } from '@/page/profile/register/complete/newcomerInfo'
import { newcomerRoute, nextPageOf } from '@/page/profile/register/complete/newcomerRoute'

/**
 * Enough for the first page; the rows below blank one field at a time to bring out its own fault.
 */
const basic = { realname: '周一诺', gender: 2, province: '浙江', city: '杭州' }
const { BasicInfo, CompanyPosition, ProfessionMajor, RichInfo } = pageNumbers

// A third value of undefined means the page counts as filled. With identity_type 4 the same
// missing position is asked for as a subject. On RichInfo a city or a bare company name is not
// enough, while a start date or a headline is.
test.each<[number, NewcomerInfo, string | undefined]>([
  [BasicInfo, {}, '请填写姓名'],
  [BasicInfo, { ...basic, gender: 0 }, '请选择性别'],
  [BasicInfo, { ...basic, city: '' }, '请选择地区'],
  [BasicInfo, basic, undefined],
  [CompanyPosition, {}, '请填写公司'],
  [CompanyPosition, { company: '鹿栈' }, '请填写职位'],
  [CompanyPosition, { company: '临江大学', identity_type: 4 }, '请填写专业'],
  [ProfessionMajor, {}, '请选择行业'],
  [ProfessionMajor, { profession2: [[{ code: '01', name: '互联网' }]] }, '请填写方向'],
  [RichInfo, { ht_city: '绍兴', work_exp: [{ company: '鹿栈' }] }, '请填写任意一项信息'],
  [RichInfo, { work_exp: [{ start_date: '2020-3' }] }, undefined],
  [RichInfo, { headline: '你好' }, undefined],
])('page %i with %j: %s', async (pageNumber, info, fault) => {
  const { overlays } = startHost()
  expect(checkInfoFilled({ pageNumber, info }, true)).toBe(fault === undefined)
  // Polled because the toast may come after the check has returned. For a filled page undefined is
  // expected.
  await expect.poll(() => overlays.toast?.text).toBe(fault)
})

test('a page may need a photo, and one that nobody knows is never filled', () => {
  // With needsAvatar, an avatar address without a figure is not enough.
  expect(checkInfoFilled({ pageNumber: 1, info: { ...basic, avatar: 'a.png' }, needsAvatar: true })).toBe(false)
  expect(checkInfoFilled({ pageNumber: 9, info: basic })).toBe(false)
})

test('each side keeps its company or school, and the host hears of one', () => {
  const job: NewcomerInfo = { company: '鹿栈', cid: 301, logo: 'a.png', position: '产品经理', identity_type: 2 }
  // changeSide returns a patch, so it has to be spread over the old record; alone it would lose
  // name, region and the like.
  const student = { ...job, ...changeSide(job, true) }
  expect(student).toMatchObject({ company: null, cid: 0, logo: null, position: null, identity_type: 4 })
  const atSchool = { ...student, company: '临江大学', province_predict: '浙江' }
  // Both province_predict and the kept __job are gone, while the nulls and the cid of 0 stay, so
  // the host hears that the old company no longer holds.
  expect(infosOf(atSchool)).toEqual({
    company: '临江大学',
    cid: 0,
    logo: null,
    clogo: null,
    position: null,
    identity_type: 4,
  })
  const back = { ...atSchool, ...changeSide(atSchool, false) }
  // The blanks are overlaid by __job, so cid 301 and the position return.
  expect(back).toMatchObject(job)
  expect({ ...back, ...changeSide(back, true) }).toMatchObject({ company: '临江大学', identity_type: 4 })
})

// Pages 1 and 2 lead on by one, but identity_type 4 ends the way after page 2. The flag may come
// as text or number, and '0' counts as not set.
test.each([
  [{ pageNumber: 1, continuous: '1' }, {}, 2],
  [{ pageNumber: 2, continuous: 1 }, {}, 3],
  [{ pageNumber: 2, continuous: 1 }, { identity_type: 4 }, undefined],
  [{ pageNumber: 3, continuous: 1 }, {}, undefined],
  [{ pageNumber: 1, continuous: '0' }, {}, undefined],
])('after %j with %j comes page %s', (route, info, next) => {
  const { nextPage } = nextPageOf(newcomerRoute({ ...route, uid: 1002 }) ?? {}, info) as { nextPage?: string }
  expect(nextPage).toBe(
    next &&
      `vornkelto://rct?pageNumber=${next}&component=RegisterProfileCompletePage&continuous=1&extra_window_notransparent=1&ignoreLogIn=1&uid=1002`,
  )
})
