/*
 * Asks for an email address as the last step of a guide, saves it, and then sends the resume if
 * the guide is ready for that. The guide's state is fetched first and decides what is drawn: the
 * form, or ProfileComplete when work, education and base info are all complete. On submit the
 * order is check, save, update the host's copy of the member, send, and end the step. The fetched
 * data is used again there, to judge whether a resume can go out.
 */
import { useState } from 'react'
import { TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { useRecord } from '@/core/list/useRecord'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { finishCurrentStep } from '@/core/share/workflow'
import { ping } from '@/core/tracking/ping'
import { emailRegex } from '@/core/util/emailRegex'
import { type CombinedGuide, getCombinedGuideInfoV1 } from '@/page/job/getCombinedGuideInfoV1'
import { isResumeComplete } from '@/page/job/getCombinedGuideInfoV2'
import { baseInfoParts } from '@/page/profile/edit/field/baseInfoParts'
import { ProfileComplete } from '@/page/profile/edit/field/ProfileComplete'
import { saveEmail } from '@/page/profile/edit/field/saveEmail'
import { sendGuidedResume } from '@/page/profile/edit/field/sendGuidedResume'
import { froms } from '@/page/profile/edit/store/froms'

const route = record({ from: words, sign: words, ejid: words })

const { Content, Title, SubTitle, Foot } = baseInfoParts
const { Label, Input } = makeParts(tokens => ({
  Label: text({ marginTop: 32, fontSize: 15, fontWeight: '500', color: tokens['common-primary'] }),
  Input: part(TextInput, {
    height: 48,
    marginTop: 10,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 8,
    fontSize: 16,
    color: tokens['common-primary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/**
 * A part that is missing counts as incomplete. The empty record that stands in while loading, or
 * after a failed request, therefore gives false and keeps the form.
 */
const isComplete = ({ work, education, base_info }: CombinedGuide) =>
  Boolean(work?.complete && education?.complete && base_info?.complete)

/** The end of a guide that leads to a job: the address to which answers go. */
export default function EditProfileBaseInfo() {
  const context = usePageContext()
  const { react_id } = context
  const { tokens } = useTheme()
  const { from = '', sign, ejid = '' } = useRoute(route)
  // Both conditions are needed: a listed from without sign v1 still asks with abTag 0.
  const isSceneGuide = froms.renderSceneGuideFrom.includes(from) && sign === 'v1'
  const { data = {}, status } = useRecord({
    // Without an answer the page asks all the same.
    fetcher: query => getCombinedGuideInfoV1(query).catch((): CombinedGuide => ({})),
    filter: { ejid, abTag: isSceneGuide ? 1 : 0 } as const,
  })
  // Starts empty and stays the member's own text; nothing from the fetched data is filled in.
  const [email, write] = useState('')

  // The address is trimmed for both checks and for saving, while the field keeps what was typed. A
  // failed check returns before anything is saved.
  const { isSending, send: submit } = useSending(async () => {
    ping('general.supplyment_email_popups.confirm.click')
    if (!email.trim()) return toast('请输入邮箱')
    if (!emailRegex.test(email.trim())) return toast('邮箱格式不正确')
    const reply = await showProgressWithDefaultTips(saveEmail(email.trim(), context))
    if (reply.user) KeltoNative.updateMyInfo?.(reply.user, true)
    toast('保存成功')
    // The address was the last thing to fill in.
    const isReady = isResumeComplete({ ...data, base_info: { complete: true } })
    // The && keeps sendGuidedResume from being called when isReady is false. isFor is then false
    // too, and the plain 提交成功 is shown.
    const isFor = isReady && (await sendGuidedResume(context, 'edit_base_info_guide', data.ab_result))
    if (!isFor) toast('提交成功')
    // Reached whether or not a resume went out, since the address itself has been saved by now.
    finishCurrentStep(react_id)
  })

  // Has to stay below the hooks: data can turn complete between two renders, and React needs the
  // same hooks in the same order in both.
  if (isComplete(data)) return <ProfileComplete />
  return (
    <Page loaderStatus={status} wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <Content keyboardShouldPersistTaps="handled">
        <Title>补充邮箱</Title>
        <SubTitle>招聘方会通过邮箱与你联系</SubTitle>
        <Label>邮箱</Label>
        <Input
          accessibilityLabel="邮箱"
          value={email}
          editable={!isSending}
          onChangeText={write}
          placeholder="请输入常用邮箱地址"
          placeholderTextColor={tokens['common-tertiary']}
          keyboardType="email-address"
          autoCapitalize="none"
        />
        <Foot>
          <Button type="button_l_exact_black_round" sending={isSending} onClick={submit}>
            提交
          </Button>
        </Foot>
      </Content>
    </Page>
  )
}
