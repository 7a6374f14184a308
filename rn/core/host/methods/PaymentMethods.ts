import type { Json } from '@/core/host/Json'

export interface PaymentMethods {
  /** Signs renewals with WeChat as "wx_app_renewal_sign". */
  wx_renewal: boolean
  /** A payment that went through is told as the event "WeXin_Pay_Suc"; any other outcome is not. */
  wx_pay: (pay_info: Json<object>) => void
  /** The outcome also comes as the event "action.alipy.callback". */
  zfb_pay: (pay_info: unknown, done: (text: Json<{ result: 0 | 1 }>) => void) => void
  iap: (
    order: Json<{ products: { identifier: string; order_id: string }[] }>,
    done: (text: Json<{ result: number | string }>) => void,
  ) => void
  /** Only on hosts that came through that store. */
  googlePay: (
    order: Json<{ productId: string; productType: string }>,
    done: (text: Json<{ responseCode: number | string }>) => void,
  ) => void
  /** Sells coins. What it answers says nothing. */
  iap_keliicon_pay: (react_id: string, done: () => void) => void
  /** Opens the host's gifts, for a member or for what somebody wrote. */
  sendGift: (
    react_id: string,
    from: string,
    to: string,
    content: string,
    tab: string,
    isCompany: 0 | 1,
    source: string,
    gift: string,
    done: (sent: { send_success: number; reason?: string }) => void,
  ) => void
}
