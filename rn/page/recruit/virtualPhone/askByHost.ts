import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

/** What is asked before a coupon is spent. */
export interface PhoneQuestion {
  title: string
  subTitle: string
  btnText: string
  onConfirm: () => void
}

/** Answers whether the host has a dialog for it. Its close mark may answer as a second button would: it spends nothing. */
export const askByHost = ({ title, subTitle, btnText, onConfirm }: PhoneQuestion) =>
  hostAsked(
    KeltoNative.dialog_v5,
    toJson({
      dialog_type: 'dialog_a',
      title,
      sub_title: subTitle,
      button1_text: btnText,
      button1_style: 'button_xl_block_black_round',
      button2_text: null,
      image_url: null,
      show_close: true,
    } as const),
    onConfirm,
    () => {},
  )
