/*
 * Checks how `Dialog` and `SelectDialog` open, close and report, and which button types
 * `dialogButtons` picks. The dialogs are rendered for real and worked through their labels and
 * texts, with the title serving as the sign that one is drawn. The back button test also starts a
 * host with two pages, to see that neither the dialog nor the page under it goes away.
 */
import { startHost } from '@test/startHost'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { Dialog, type DialogData, type DialogHandle } from '@/components/overlay/Dialog'
import { dialogButtons } from '@/components/overlay/dialogButtons'
import { SelectDialog } from '@/components/overlay/SelectDialog'

const black = 'button_l_exact_black_round'

// A lone button without a style of its own is a full-width block; a second button or an own style
// ends that. In the sixth row only the cancel button has a style, and the confirm button keeps its
// gold.
test.each([
  [{ confirmText: '好' }, 'button_xl_block_gold_round', true],
  [{ cancelText: '不' }, 'button_xl_block_gray_round', true],
  [{ confirmText: '好', confirmStyle: black }, black, false],
  [{ cancelText: '不', cancelStyle: black }, black, false],
  [{ confirmText: '好', cancelText: '不' }, 'button_l_exact_gold_round', false],
  [{ confirmText: '好', cancelText: '不', cancelStyle: black }, 'button_l_exact_gold_round', false],
  [{ confirmText: '好', cancelText: '不', confirmStyle: black }, black, false],
] as const)('%o', (labels, type, isFull) => {
  // With both labels present, only the confirm button's type is compared.
  const look = dialogButtons(labels)
  expect(['confirmText' in labels ? look.confirmType : look.cancelType, look.isFull]).toEqual([type, isFull])
})

/**
 * The title comes before the spread, so data with its own title would replace it, and `isDrawn`
 * would no longer find the dialog.
 */
function open(dialogData: DialogData) {
  const ref = createRef<DialogHandle>()
  render(<Dialog ref={ref} dialogData={{ title: ['标题'], ...dialogData }} />)
  act(() => ref.current?.show())
  return ref
}
const isDrawn = () => screen.queryByText('标题') !== null
/**
 * Labels go first, as the cross and the mask have no text to find. Strings match whole, so '关闭'
 * does not hit '关闭弹窗'. `getByText` throws if neither search succeeds.
 */
const press = (name: string) => fireEvent.click(screen.queryByLabelText(name) ?? screen.getByText(name))

// The empty `onConfirmClick` replaces the hiding, so '好' leaves the dialog open, while the other
// three controls fall back to it.
test('each control hides the dialog, unless its caller takes that over', () => {
  const ref = open({ confirmText: '好', cancelText: '不', onConfirmClick: () => {} })
  press('好')
  expect(isDrawn()).toBe(true)
  for (const name of ['不', '关闭', '关闭弹窗']) {
    press(name)
    expect(isDrawn(), name).toBe(false)
    act(() => ref.current?.show())
    expect(isDrawn(), name).toBe(true)
  }
})

// `Dialog` gives its `ModalPanel` no `onClose`, so going back has nothing to call.
test('the back button leaves the dialog open, and the page under it', () => {
  const host = startHost()
  host.open('First')
  host.open('Second')
  open({})
  act(() => host.back())
  expect([isDrawn(), host.pages.front?.target]).toEqual([true, 'Second'])
})

test('a select dialog opens at updates only, and tells of a choice, not of a dismissal', () => {
  const onSelect = vi.fn()
  const dialog = <SelectDialog visible title="标题" data={['甲', '乙']} onSelect={onSelect} />
  const view = render(dialog)
  expect(isDrawn()).toBe(false)
  // The spread makes a new element with equal props; React would skip the update if it got the
  // identical element again.
  view.rerender(<SelectDialog {...dialog.props} />)
  press('关闭弹窗')
  expect([isDrawn(), onSelect.mock.calls.length]).toEqual([false, 0])

  view.rerender(<SelectDialog {...dialog.props} />)
  fireEvent.click(screen.getByText('乙'))
  expect([isDrawn(), onSelect.mock.calls]).toEqual([false, [['乙', 1]]])
})
