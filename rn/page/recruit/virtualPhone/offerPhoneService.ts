import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { sendCRM } from '@/page/recruit/virtualPhone/sendCRM'

interface Offer {
  /** Its code. */
  fr: string
  show_close: boolean
}

/** Offers somebody who explains the phone service for companies. Older hosts have no such dialog. */
export const offerPhoneService = ({ fr, show_close }: Offer) =>
  hostAsked(
    KeltoNative.dialog_v5,
    toJson({
      dialog_type: 'dialog_a',
      title: '联系不到候选人？快来试试企业版打电话服务吧！',
      sub_title: '',
      image_url: null,
      show_close,
      button1_text: '放弃体验',
      button1_style: 'button_xl_block_gray_round',
      button2_text: '我要咨询',
      button2_style: 'button_xl_block_black_round',
    } as const),
    () => {},
    () => sendCRM({ fr }),
  )
