/*
 * Walks a newcomer through both steps of the guide and then opens the preference form, to see that
 * the same wishes were stored. A second test gives the page damaged replies to the request for the
 * preference.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'

test('what a newcomer answers in two steps is the preference', async () => {
  const guide = await openPage('JobIntentionGuidePage?page_index=1', { account: 'newcomer' })
  const tap = async (text: string, page = guide) => fireEvent.click(await page.findByText(text))
  // Answers the salary picker at once, so no native window has to open.
  NativeModules.KeltoNative.showPickerEX = (_id: string, _options: string, answer: (choice: string) => void) =>
    answer('1-2')

  await guide.findByText('请选择职位')
  // Nothing is chosen yet, so the check for a position stops the step before the check for a
  // place.
  await tap('下一步')
  await vi.waitFor(() => expect(guide.host.overlays.toast?.text).toBe('请选择期望职位'))
  await tap('期望职位')
  const levels = await guide.openTop()
  await tap('设计', levels)
  await tap('原画师', levels)
  await tap('期望城市(0/3)')
  await tap('浙江')
  await tap('杭州')
  await guide.findByText('期望城市(1/3)')
  await tap('下一步')

  // The back button leads to the first step, and loses nothing.
  await guide.findByText('请选择期望薪资')
  fireEvent.click(guide.getByLabelText('返回'))
  await guide.findByLabelText('删除原画师')
  await tap('下一步')
  await tap('期望薪资')
  await tap('仅关注行情')
  await tap('完成')
  await vi.waitFor(() => expect(guide.host.overlays.toast?.text).toBe('保存成功'))

  // The form loads the preference by itself, so what it shows was stored and not just kept by the
  // guide.
  act(() => guide.host.open('vornkelto://rct?component=SetHunting'))
  const form = await guide.openTop()
  for (const label of ['删除原画师', '删除杭州', '修改期望薪资']) await form.findByLabelText(label)
  form.getByText('仅关注行情')
})

testDamagedReplies('opportunity/info_v2', answer => openPage('JobIntentionGuidePage', { answer }))
