/*
 * Checks the header's short texts and the cutting of long titles as plain functions, then its taps
 * on whole pages. The page tests wait until the text or button they need is there before they tap.
 * They read the outcome from the words on screen or from the host's stack of pages.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import {
  getHighestDegree,
  getHometownStr,
  getPfStr,
  getWorkTimeOrEduEndTime,
} from '@/page/profile/header/basicInfoTexts'
import { shortTitle } from '@/page/profile/header/shortTitle'

/**
 * Rows that use it expect 学生 and not the name given here.
 */
const student = { profession2: [[{ code: '19', name: '在校学生', level: 1 }]] }
/**
 * The entry marked cur stands between two others, so 26年毕业 cannot come from simply taking the
 * first or the last one.
 */
const studies = [
  { degree: 4, end_date: '2024-6' },
  { degree: 2, end_date: '2026-6', cur: 1 },
  { degree: 1, end_date: '2022' },
]
const worker = (name: string) => ({ profession2: [[{ code: '07', name, level: 1 }]] })

// The four texts stand in the order of the calls below: time, profession, degree, hometown. What
// is not known is an empty string, not undefined. One year of work gives no text while two give
// 工作2年, and 上海 in 上海 is named once.
test.each<[ProfileBasicData, string[]]>([
  [{}, ['', '', '', '']],
  [{ uinfo: { ...student, education: studies }, dstWorkTimeData: { work_years: 3 } }, ['26年毕业', '学生', '硕士', '']],
  [{ uinfo: { ...student, professions: [] } }, ['', '学生', '', '']],
  [{ uinfo: worker('制造业'), dstWorkTimeData: { work_years: 1 } }, ['', '制造业', '', '']],
  [{ uinfo: worker('专业服务'), dstWorkTimeData: { work_years: 2 } }, ['工作2年', '专业服务领域', '', '']],
  [{ uinfo: { ht_country_region: '中国', ht_province: '浙江', ht_city: '绍兴' } }, ['', '', '', '浙江 · 绍兴']],
  [{ uinfo: { ht_province: '浙江', ht_city: '其他' } }, ['', '', '', '浙江']],
  [{ uinfo: { ht_province: '上海', ht_city: '上海' } }, ['', '', '', '上海']],
  [{ uinfo: { ht_country_region: '葡萄牙', ht_province: '里斯本' } }, ['', '', '', '葡萄牙']],
])('the short texts of %j', (data, texts) => {
  expect([getWorkTimeOrEduEndTime(data), getPfStr(data), getHighestDegree(data), getHometownStr(data)]).toEqual(texts)
})

test('a long title is cut between two characters', () => {
  // Exactly 18 units still fit, so there is nothing to shorten.
  expect(shortTitle('一二三四五六七八九十一二三四五六七八')).toBeUndefined()
  expect(shortTitle('一二三四五六七八九十一二三四五六七八九')).toBe('一二三四五六七八九十一二三四五六七八...')
  // One emoji, of seven units.
  expect(shortTitle('一二三四五六七八九十一二三👩🏽‍💻在路上')).toBe('一二三四五六七八九十一二三...')
  // Seventeen units and an emoji of two make 19, so the emoji goes as a whole and is not split
  // into half a pair.
  expect(shortTitle('一二三四五六七八九十一二三四五六七🌏')).toBe('一二三四五六七八九十一二三四五六七...')
})

test('a title unfolds and folds again', async () => {
  // Changes the title in the basic profile alone and passes other replies through. The title has 5
  // × 5 + 1 = 26 units, so its closing 。 lies beyond the 18 shown at first and tells whether the
  // title is unfolded.
  const answer = (path: string, reply: unknown) => {
    if (!path.includes('/profile/basic')) return reply
    const { data } = reply as { data: ProfileBasicData }
    return {
      ...(reply as object),
      data: { ...data, uinfo: { ...data.uinfo, custom_title: `${'很长的称号'.repeat(5)}。` } },
    }
  }
  const profile = await openPage('ContactDetail?uid=1005&dstu=1005', { answer })
  fireEvent.click(await profile.findByText(/展开/, { selector: '[role="button"]' }))
  expect(profile.getByText(/称号。/)).toBeTruthy()
  fireEvent.click(profile.getByText(/收起/, { selector: '[role="button"]' }))
  expect(profile.queryByText(/称号。/)).toBeNull()
})

test('an owner who is not verified is led to the verification of the current job', async () => {
  const own = await openPage('ContactDetail?uid=1001&dstu=1001')
  fireEvent.click(await own.findByText('去认证'))
  await expect.poll(() => own.host.pages.front?.target).toMatch(/contact\/auth_guide\?.*expType=curWork&itemId=10011/)
})

const opening = ['头像', '行业影响力', '访客', '去认证', '搜索人脉', '朋友觉得我', '全部礼物', '编辑']

test.each(opening)('a double tap on %s opens one page', async name => {
  const own = await openPage('ContactDetail?uid=1001&dstu=1001')
  // Some of the names are accessibility labels, others are visible words. getAllByText throws
  // while there is no match, which makes waitFor try again until the page has loaded.
  const button = await waitFor(() => own.queryByLabelText(name) ?? (own.getAllByText(name)[0] as HTMLElement))
  fireEvent.click(button)
  fireEvent.click(button)
  await hostAnswers()
  // The profile itself and the one page opened from it. The host's answers are awaited first, so
  // that a second opening would have shown by now.
  expect(own.host.pages.pages).toHaveLength(2)
})
