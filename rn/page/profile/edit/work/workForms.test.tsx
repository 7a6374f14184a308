/*
 * Checks the job forms by the words a member would read on them. Three tests open the whole editor
 * by its route and then press or raise messages; two mount a single component, for a feedback line
 * and for a popup's ping. The route's query selects the form and the guide, so the same job can
 * give different rows.
 */
import { openPage } from '@test/openPage'
import { fireEvent, render, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'
import { SoFarExpPopup } from '@/page/profile/edit/work/SoFarExpPopup'

const few = '标签个数少，选择3个及以上'
const guided = 'from=ContactDetail_profile_exp_card_click&isGuide=1&work_guide_type=profile_recent_work_exp_tag_guide'
const asked = '补充标签，机会更多'

// Two tags are below the minimum of three, so the guide text shows; the tip about few tags needs
// the guided query as well. A third tag silences both. With guide_filed=desc the text stays at
// three tags, as it does not depend on their number.
test.each([
  ['guide_filed=tags', 2, [asked], [few]],
  [`guide_filed=tags&${guided}`, 2, [asked, few], []],
  [`guide_filed=tags&${guided}`, 3, [], [asked, few]],
  ['guide_filed=desc', 3, [asked], [few]],
])('a guide with "%s" and %d tags says %j', async (query, count, said, unsaid) => {
  const form = await openPage(`EditWorkExp?id=10011&${query}&guide_desc=${asked}`)
  // The delete button shows that the job has loaded; only then is the answer with the tags raised.
  await form.findByText('删除这段经历')
  const tags = ['访谈', 'SQL', '增长'].slice(0, count)
  const { react_id, host } = form
  host.raise('action.to.webview', { action: 'tag_select_result', source: 'editWorkExpHOC', data: { react_id, tags } })
  // The row prints no more than the first two tags, so this text fits the cases with two and with
  // three.
  await form.findByText('访谈 SQL')
  for (const text of said) form.getByText(text)
  for (const text of unsaid) expect(form.queryByText(text)).toBeNull()
})

test('before a résumé is sent, tags are asked for only where the job has no description', async () => {
  const form = await openPage('EditWorkExp?id=10011&from=job_detail')
  await form.findByText('删除这段经历')
  // The row is there at first whatever the job holds, since CheckedTagRow can hide it only once
  // needCheckFull is set.
  form.getByText('技能标签')
  fireEvent.click(form.getByText('保存'))
  await waitFor(() => expect(form.queryByText('技能标签')).toBeNull())
})

test('the new text of a description is written by the server, taken over, taken back, and refused when it says nothing', async () => {
  const form = await openPage('EditWorkExp?id=10013')
  await form.findByText('删除这段经历')
  fireEvent.click(form.getByText('工作内容'))
  const input = (await form.findByLabelText('工作内容')) as HTMLTextAreaElement
  const write = (value: string) => fireEvent.change(input, { target: { value } })
  // The form underneath has a 保存 of its own, so the last match is taken to reach the page on top.
  const save = () => fireEvent.click(form.getAllByText('保存').at(-1) as HTMLElement)

  write('啊啊啊啊')
  save()
  await expect.poll(() => form.host.overlays.toast?.text).toBe('请填写有效信息')

  write('负责新人引导流程的改版')
  fireEvent.click(form.getByText('AI润色'))
  const use = await form.findByText('使用这段文字')
  fireEvent.click(use)
  // A second press on the same button must not make the rewritten text the original: 恢复原文 still
  // has to bring back what was typed.
  fireEvent.click(use)
  expect(input.value).toContain('过程有记录')
  fireEvent.click(form.getByText('恢复原文'))
  expect(input.value).toBe('负责新人引导流程的改版')
  save()
  await form.findByText('负责新人引导流程的改版')
})

test('a row whose field has something to be said of it says so', async () => {
  const page = await openPage(
    <FormValueRow title="公司" value="远景智能" showFeedBack bottomLine={<Text>分隔线</Text>} />,
  )
  page.getByText('该内容审核中，请耐心等待')
  // The feedback line takes the place of the bottom line.
  expect(page.queryByText('分隔线')).toBeNull()
})

test('the popup of other jobs is recorded once, when there is something to see', () => {
  const ping = vi.fn()
  const popup = (...ids: number[]) => (
    <SoFarExpPopup workExps={ids.map(id => ({ id, company: '白塔咨询' }))} ping={ping} callback={() => {}} />
  )
  const { rerender } = render(popup())
  expect(ping).not.toHaveBeenCalled()
  // Job 1 causes the single ping; emptying the popup and filling it again with job 2 adds none.
  for (const next of [popup(1), popup(), popup(2)]) rerender(next)
  expect(ping.mock.calls).toEqual([['edit_work_exp.so_far_exp_popup.all.show', { ping_type: 'show' }]])
})
