/*
 * Saves new studies through useExperienceEditor on a simulated host and counts what the member's
 * record holds afterwards. The step's afterSave answers true, so the course's leadOn is skipped
 * and the same form can be saved again; its text tells when a save is under way.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { Button, Text } from 'react-native'
import { expect, test } from 'vitest'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import { type EditorCourse, useExperienceEditor } from '@/page/profile/edit/editor/useExperienceEditor'
import { EduExpEditorRoot } from '@/page/profile/edit/store/editorRoots'

const course: EditorCourse<object> = { kind: 'education', fields: () => ({}), heard: {}, leadOn: () => {} }

/** A step of a guide: it stays open after the save. */
const Step = EduExpEditorRoot(({ typed }: { typed: Experience }) => {
  const { updateInfo, onDone, isSending } = useExperienceEditor(course)
  return (
    <>
      <Button title="填写" onPress={() => updateInfo(typed)} />
      <Button title="保存" onPress={() => onDone(true, null, () => true)} />
      <Text>{isSending ? '请稍候' : '准备好了'}</Text>
    </>
  )
})

test('studies that go to review are saved after a question, and saved again they are the same', async () => {
  const typed = { school: '临江大学', degree: 1, description: '待确认的经历' }
  const step = await openPage(<Step typed={typed} />)
  const count = async () => (await getMyInfoPromise())?.education?.length ?? 0
  const before = await count()
  fireEvent.click(step.getByText('填写'))

  // 取消 sets pass_sus to 0 and sends nothing; 确定 sets it to 1 and saves again. While either
  // question stands, nothing is stored.
  for (const answer of ['取消', '确定']) {
    fireEvent.click(step.getByText('保存'))
    await waitFor(() => expect(step.host.overlays.shown).toHaveLength(1))
    expect(await count()).toBe(before)
    await answerHost(step.host, answer)
  }
  await expect.poll(count).toBe(before + 1)

  await step.findByText('准备好了')
  fireEvent.click(step.getByText('保存'))
  // 准备好了 is still drawn just after the tap, so waiting for it alone could end before the save
  // began.
  await step.findByText('请稍候')
  await step.findByText('准备好了')
  expect(await count()).toBe(before + 1)
})

test('new studies whose answer was lost stand there once after the next attempt', async () => {
  let isLost = true
  const step = await openPage(<Step typed={{ school: '临江大学', degree: 1 }} />, {
    answer(path, reply) {
      // The reply exists by now and only its delivery fails. keepLost then remembers the form, and
      // the next save finds the stored studies by school and start and updates them instead of
      // adding others.
      if (!path.includes('/update_bg') || !isLost) return reply
      isLost = false
      return Promise.reject(new Error('Network request failed'))
    },
  })
  const count = async () => (await getMyInfoPromise())?.education?.length ?? 0
  const before = await count()
  fireEvent.click(step.getByText('填写'))
  fireEvent.click(step.getByText('保存'))
  await waitFor(() => expect(step.host.overlays.toast?.text).toMatch(/网络/))
  await step.findByText('准备好了')
  fireEvent.click(step.getByText('保存'))
  await expect.poll(count).toBe(before + 1)
})
