/*
 * Checks how a person record becomes badges, marks and levels: which kinds share a picture, which
 * mark wins, and what damaged values come to. Pictures are compared with each other, not with file
 * names. The last test opens a page, to read from its log what was recorded.
 */
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { getMemberIconUri } from '@/components/member/getMemberIconUri'
import { getJudgeIconByUser, isCompanyJudge, isPositionJudge } from '@/components/member/judge'
import { MemberIcon } from '@/components/member/MemberIcon'
import { MemberLevelIcon } from '@/components/member/MemberLevelIcon'
import { activeMemberKind } from '@/components/member/MemberState'
import { MemId } from '@/components/member/MemId'
import { MemImageInline } from '@/components/member/MemImageInline'
import { get_mem_id, get_memmber_str } from '@/components/member/memberMarker'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'

// A kind may come back as another of its group, 2 as 1 and 6 as 3. A text is not taken for a
// number here: '3' gives nothing.
test.each([
  ['', undefined],
  [0, undefined],
  [2, 1],
  [6, 3],
  [4, 4],
  [7, 7],
  // Their marker names no kind.
  [8, undefined],
  [9, undefined],
  ['3', undefined],
])('the marker of kind %j reads back as %j', (kind, read) => {
  expect(get_mem_id(get_memmber_str(kind))).toBe(read)
})

test('kinds that share a badge, given as numbers or as texts', () => {
  const badge = (mem_id?: number | string) => {
    const { container, unmount } = render(<MemberIcon mem_id={mem_id} />)
    // Read before unmounting, which takes the picture out of the container.
    const address = container.querySelector('img')?.src
    unmount()
    return address
  }
  expect(badge('9')).toBe(badge(MemId.Elite))
  expect(badge(10)).toBe(badge(MemId.Sale))
  // 'all' is no number, so it ends like a missing kind, with `badgeNone`.
  expect(badge('all')).toBe(badge())
  // Five badges and the one for 0 make six addresses; fewer would mean that two groups had got the
  // same picture.
  expect(new Set([1, 3, 4, 7, 8, 0].map(badge)).size).toBe(6)

  // Corners are grouped otherwise than badges: 4 has its own badge, but shares the corner of 3.
  expect(getMemberIconUri(4)).toBe(getMemberIconUri('3'))
  expect(getMemberIconUri(4)).not.toBe(getMemberIconUri(1))
  expect(getMemberIconUri(0)).toBe('')
})

test('a person whose record is damaged is one without marks', () => {
  // Its `toString` is no function, so converting this object to a text or a number throws. The
  // readers must turn it away before they convert.
  const broken = JSON.parse('{ "toString": 0 }')
  expect(activeMemberKind({ mem_id: broken, mem_st: 1 })).toBe(0)
  expect(activeMemberKind({ mem_id: 3, mem_st: broken })).toBe(0)
  expect(getMemberIconUri(broken)).toBe('')
  expect([isCompanyJudge({ judge: broken }), isPositionJudge({ position_judge: broken })]).toEqual([false, false])
  // An unreadable level becomes index -1, for which there is no picture.
  render(<MemberLevelIcon vipInfo={{ status: 1, level: broken }} />)
  expect(screen.queryByRole('img')).toBeNull()
})

test('the caller changes one side of an inline badge, and its picture', () => {
  const own = '/own.png'
  render(<MemImageInline mem_id={1} source={{ uri: own }} style={{ width: 20 }} />)
  // The caller's 20 replaces the width of 14, while the height of 12 stays.
  expect(screen.getByLabelText('精英会员').style).toMatchObject({ width: '20px', height: '12px' })
  // The picture is the caller's, yet the label still follows the kind.
  expect(screen.getByAltText('精英会员')).toHaveProperty('src', expect.stringContaining(own))
})

test('the position counts before the company', () => {
  // Plain words in the place of addresses, so that a result tells which mark was chosen.
  const assignedIcons = { position_judge_icon: 'position', judge_icon: 'company' }
  const markOf = (userInfo?: object) => getJudgeIconByUser({ userInfo, assignedIcons })
  expect(markOf({ judge: 1, position_judge: '1' })).toBe('position')
  expect(markOf({ judge: '3', position_judge: 0 })).toBe('company')
  // Neither counts: a company needs 1 or 3, a position exactly 1.
  expect(markOf({ judge: 2, position_judge: 3 })).toBe('')
  // No person gives undefined, a person without marks an empty text. Both are falsy, so callers
  // can test them alike.
  expect(markOf()).toBeUndefined()
  expect([isCompanyJudge(null), isPositionJudge(undefined)]).toEqual([false, false])
  expect(getContactVImageByUser({ userInfo: { judge: 2 } })).toBeNull()
})

test('a level shows while it counts; V0 is one', () => {
  render(
    <>
      <MemberLevelIcon vipInfo={{ level: 0, status: 1 }} />
      <MemberLevelIcon vipInfo={{ level: '3', status: '1' }} />
      <MemberLevelIcon vipInfo={{ level: 4, status: 0 }} />
      <MemberLevelIcon vipInfo={{ level: 12, status: 1 }} />
      <MemberLevelIcon vipInfo={{ status: 1 }} />
      <MemberLevelIcon />
    </>,
  )
  // Two of six: status 0 hides the third, level 12 lies past the last picture, which is 8, and a
  // missing level or record finds none. Level 0 is falsy and must still show.
  expect(screen.getAllByRole('img').map(icon => icon.getAttribute('alt'))).toEqual(['V0', 'V3'])
})

test('a level that can be tapped records whose it was; where none shows there is nothing to record', async () => {
  const onPress = vi.fn()
  const { host } = await openPage(
    <>
      <UserLevelIcon u2="k7" vipInfo={{ level: 3, status: 1 }} onPress={onPress} />
      <UserLevelIcon u2="k8" vipInfo={{ level: 3, status: 0 }} onPress={onPress} />
    </>,
  )
  // `getByRole` throws if it finds two buttons, so this also shows that the icon with status 0
  // left nothing to tap.
  fireEvent.click(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledOnce()

  const records = host.log.entries.filter(({ kind }) => kind === 'track')
  // Each title is cut down to what follows the object's name. A record for k8 would add a second
  // '.show'.
  expect(records.map(({ title }) => title.replace(/^.*user_level_icon/, ''))).toEqual(['.show', '.click'])
  expect(records[1]?.detail).toMatchObject({ uid2: 'k7', user_level: 3 })
})
