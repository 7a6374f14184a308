/*
 * Lists two states of LeadConfirmContent for the sample display: a question with two buttons, and
 * a notice with one button and more text.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { LeadConfirmContent } from '@/page/member/piece/LeadConfirmContent'

const samples: Samples[] = [
  samplesOf(LeadConfirmContent, {
    一个问题: { title: '此线索已被他人领取，是否继续领取？', button_length: 2, cancel_text: '否', ok_text: '是' },
    一个提醒: {
      title: '开通前请确认',
      text: '请先阅读并同意《会员服务协议》',
      bottom_tips: '随时可以取消',
      button_length: 1,
      ok_text: '同意并继续',
    },
  }),
]

export default samples
