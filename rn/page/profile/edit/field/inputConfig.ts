import type { InputSettings } from '@/components/overlay/OneLineInput'

/** The fields that are asked for one at a time, over the page that needs them. */
export const UserInputGuideType = { Email: 'email', Headline: 'headline', Certificate: 'certificate' } as const

const settingsOf = (settings: InputSettings): InputSettings => ({
  ensureButtonText: '确定',
  emptySubmitEnable: false,
  // A text is not lost by a tap beside it.
  forbidBgClick: true,
  ...settings,
})

const { Email, Headline, Certificate } = UserInputGuideType

export const inputConfig: ReadonlyMap<string, InputSettings> = new Map([
  [Email, settingsOf({ title: '输入邮箱地址', placeholder: '请输入常用邮箱地址', keyboardType: 'email-address' })],
  [
    Headline,
    settingsOf({
      title: '编辑个人简介',
      placeholder: '一句话自我介绍，让别人更了解你（100字内）',
      maxLength: 100,
      inputBgHeight: 91,
    }),
  ],
  [
    Certificate,
    settingsOf({
      title: '自定义添加证书',
      placeholder: '输入证书名称（最多30字）',
      maxLength: 30,
      inputBgHeight: 91,
    }),
  ],
])
