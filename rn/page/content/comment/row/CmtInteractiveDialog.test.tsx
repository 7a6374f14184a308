/*
 * Opens the comment menu in a small host component and follows two choices: an item inside a
 * submenu, and closing without choosing. Callbacks write into one shared array, so their order is
 * checked along with their values.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import * as pings from '@/core/tracking/pingUrls'
import { CmtInteractiveDialog } from '@/page/content/comment/row/CmtInteractiveDialog'

const reasons = [{ text: '广告引流', target: 'vornkelto://complain?reason=1' }]
const menu = [
  { text: '', options: [{ text: '复制', type: 'copy' }, { text: '举报', options: reasons }, { type: 'x' }] },
]

/**
 * Holds the visible state as a real caller would, so the dialog can close itself through onClose
 * and be opened again by the button.
 */
function Row({ told }: { told: unknown[] }) {
  const [isOpen, open] = useState(true)
  return (
    <>
      <button type="button" onClick={() => open(true)}>
        打开
      </button>
      <CmtInteractiveDialog
        visible={isOpen}
        onClose={() => open(false)}
        oModalData={menu}
        oContent={{ id: 5 }}
        contentType={1}
        cmtId={8}
        commentDebugInfo={{ rank: 2 }}
        onOptionPressBeforeDismiss={({ text }) => told.push(['before', text])}
        onDismissCallback={item => told.push(['after', item?.target])}
      />
    </>
  )
}

test('the menu tells what was chosen before it goes and after; some items lead to others', async () => {
  const told: unknown[] = []
  const record = vi.spyOn(pings, 'logV2')
  const page = await openPage(<Row told={told} />)
  fireEvent.click(await page.findByText('举报'))
  // An item with options only replaces the menu by its own list: 复制 is gone, and no callback has
  // run yet.
  expect([page.queryByText('复制'), told]).toEqual([null, []])
  fireEvent.click(page.getByText('广告引流'))
  const chosen = [
    ['before', '广告引流'],
    ['after', reasons[0]?.target],
  ]
  await expect.poll(() => told).toEqual(chosen)
  const about = { fid: 5, content_type: 1, cmtid: 8, debug_info: { rank: 2 } }
  // Exactly one record is expected, so opening the submenu leaves none. The chosen item has no
  // type, and its text stands in for it.
  expect(record.mock.calls.map(([, , fields]) => fields)).toEqual([{ rn: 1, ...about, type: '广告引流' }])

  fireEvent.click(page.getByText('打开'))
  // Dismissal resets the opened submenu, so the dialog starts from the first list again.
  await page.findByText('复制')
  fireEvent.click(page.getByLabelText('关闭弹窗'))
  // The earlier choice was cleared when the dialog went, so closing now reports undefined and adds
  // no 'before' entry.
  await expect.poll(() => told).toEqual([...chosen, ['after', undefined]])
})
