/*
 * Feeds refused saves to `showSaveFailure` and checks what the member gets to see. Each row holds
 * the refusal, the buttons of the expected dialog and the words of the expected toast, with
 * undefined where there is none.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { showSaveFailure } from '@/page/profile/edit/save/saveFailure'

test.each([
  [{ level: '1', error_msg: '请确认' }, ['重新输入', '确认保存'], undefined],
  [{ level: '2', error_msg: '不行' }, undefined, '不行'],
  [{ level: '0', msg: '', error_msg: '太忙了' }, undefined, '太忙了'],
  [{ confirm: '1', msg: '请留意' }, ['我知道了'], undefined],
  [{ dialog: { tip: '请先认证', confirm_text: '好的', cancel_text: '以后再说' } }, ['好的', '以后再说'], undefined],
  [{ msg: '未知错误: {"result":"error"}' }, undefined, '保存工作经历失败'],
])('of a save refused with %j the member learns', async (refusal, buttons, words) => {
  const { overlays } = startHost()
  showSaveFailure(refusal, { kind: 'work', warnings: 0, onConfirmed() {}, onWarned() {} })
  // Overlays of other kinds are dropped; without a dialog this is undefined, which matches the
  // toast rows.
  const shown = () => overlays.shown.flatMap(asked => (asked.kind === 'dialog' ? [asked.buttons] : []))[0]
  await expect.poll(() => [shown()?.map(({ text }) => text), overlays.toast?.text]).toEqual([buttons, words])
})
