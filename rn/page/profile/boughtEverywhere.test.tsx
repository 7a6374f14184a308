import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

test('a membership that is bought shows on every page that is open', async () => {
  const mine = await openPage('MinePage')
  const { host, openTop } = mine
  const openOver = (route: string) => {
    host.open(route)
    return openTop()
  }
  const profile = await openOver('ContactDetail?uid=1001&dstu=1001')
  const visitors = await openOver('NewVisitHistoryView')
  const people = await openOver('SearchListContact?search_type=contact&search_keyword=产品')
  await mine.findByText('立即开通')
  await profile.findByText('资料完善度')
  await visitors.findByText('贺**')
  await people.findByText('好友关系')
  expect(profile.queryByLabelText('VIP会员')).toBeNull()

  const sheet = await openOver('MemberPayPop?target_mem_id=3')
  fireEvent.click(await sheet.findByRole('checkbox'))
  fireEvent.click(await sheet.findByText(/^立即支付/))
  const asked = await waitFor(() => {
    const [overlay] = host.overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  host.overlays.close(asked, asked.options[0]?.onPress)
  passTime(1000)

  await mine.findByText('VIP会员 · 生效中')
  await profile.findByLabelText('VIP会员')
  await visitors.findByText('贺知遥')
  // Members choose the order, and reach more people.
  await people.findByText('排序方式')
  await people.findByText(/^会员搜索权益/)
})
