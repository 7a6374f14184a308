/*
 * Checks the contact dialogs in two respects: the exact words shown for each call status, and that
 * a call starts once however hastily it is tapped.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { ContactDialog } from '@/page/profile/contact/ContactDialog'
import { contactWayData } from '@/page/profile/contact/ContactWay'
import { ProfileContactDialog } from '@/page/profile/contact/ProfileContactDialog'
import mail from '@/resource/profile/contact/mail.png'

const ways = contactWayData([{ text: '复制邮箱', subText: 'a@example.com', icon: mail, run: vi.fn() }])

// A tip is shown by its first part only if a comma divides it: "对方正忙" alone gives the general
// words instead. A state of 4 without a tip adds nothing.
test.each([
  [{ call_state_new: 4, call_tip_new: '对方正忙，建议先发消息，建议明天再打' }, '虚拟电话联系对方正忙'],
  [{ call_state_new: 4, call_tip_new: '对方正忙' }, '虚拟电话联系无法使用虚拟电话'],
  [{ call_state_new: 4 }, '虚拟电话联系'],
  [{ call_state_new: 8 }, '虚拟电话联系需消耗 1 张电话沟通劵'],
  [{}, '虚拟电话联系已获对方取虚拟电话'],
])('with %j, and ways that do not fit together, the dialog says only what a call needs', async (status, says) => {
  // One text but no icon: the lists differ in length, and the expected text holds no trace of the
  // mail entry.
  const dialog = (
    <ContactDialog
      visible
      onClose={() => {}}
      onCall={() => {}}
      virtualPhoneStatus={status}
      ways={{ ...ways, icons: [] }}
    />
  )
  const { findByText, container } = await openPage(dialog)
  await findByText('虚拟电话联系')
  expect(container.textContent).toBe(`联系方式${says}`)
})

test.each([
  ['虚拟电话联系', ContactDialog, ways],
  ['打电话', ProfileContactDialog, []],
] as const)('two taps in haste on %s call once', async (text, Dialog, ways) => {
  const onCall = vi.fn()
  // The two dialogs take `ways` in different shapes, so the cast lets one object serve both.
  const offers = { onCall, onClose: () => {}, virtualPhoneStatus: {}, ways: ways as never }
  const { findByText } = await openPage(<Dialog visible {...offers} />)
  const entry = await findByText(text)
  fireEvent.click(entry)
  fireEvent.click(entry)
  expect(onCall).toHaveBeenCalledTimes(1)
})
