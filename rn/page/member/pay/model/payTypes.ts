import { KeltoNative } from '@/core/host/KeltoNative'

/** The kinds of pay component. `PayComType[1]` is its name. */
export enum PayComType {
  Modal = 0,
  ModalWithPackage = 1,
  ModalWithEquity = 2,
  Package = 3,
  PackageWithBtn = 4,
  PayButton = 5,
  ModalWithMulti = 6,
  ModalWithSingleEquity = 7,
}

export enum PayMethod {
  Balance = 'balance',
  Wx = 'wx',
  Ali = 'ali',
  HuaBei = 'huabei',
}

/** What the host does to take the money. */
export enum PayAction {
  /** Nothing: the server has taken it from the balance. */
  Unknown = 'none',
  NativeWxPay = 'wx',
  NativeAliPay = 'ali',
  NativeAlipayAutoRenew = 'ali_renewal',
  WxAppRenewalSign = 'wx_renewal',
  WxWebPay = 'wx_web',
}

const requested = (method: PayMethod): readonly [once: string, renewing: string] => {
  if (method === PayMethod.Balance) return ['balance', 'balance']
  if (method === PayMethod.Wx) return ['wxpay', KeltoNative.wx_renewal ? 'wx_app_renewal_sign' : 'wxpaysign']
  return ['alipay', 'alipaysign']
}

/** What an order calls the method. Column 1 is for offers that renew themselves. */
export const getPayTypeByPayMethod = (method: PayMethod, column: 0 | 1 = 0) => requested(method)[column]

const actions: Partial<Record<string, PayAction>> = {
  balance: PayAction.Unknown,
  wx_native_sign_pay: PayAction.NativeWxPay,
  wx_app: PayAction.NativeWxPay,
  ali_app: PayAction.NativeAliPay,
  ali_app_sign: PayAction.NativeAlipayAutoRenew,
  ali_app_sign_pay: PayAction.NativeAlipayAutoRenew,
  wx_app_renewal_sign: PayAction.WxAppRenewalSign,
  wx_app_sign: PayAction.WxWebPay,
}

/** What follows on an order, by the `pay_type` of its reply. Nothing for one that nobody knows. */
export const getPayActionByPayType = (pay_type = '') => actions[pay_type]

interface Payable {
  /** The price. */
  count: number
}

/** Whether WeChat takes the money. There is none to take for what costs nothing. */
export const getEnableWxPay = ({ count }: Payable) => count > 0

/** Alipay takes it for everything. */
export const getEnableAliPay = () => true

/** Where the server sells. */
export const Api = {
  GetAllOfferInfo: '/bizmember/api/get_limited_time_offer',
  MatchTryMember: '/bizmember/api/match_try_member',
  MemberMatchTryMember: '/member/match_try_member',
  Balance: '/bizmember/api/balance',
  KelCoinBalance: '/bizmember/pay/api/get_kelcoin_balance',
  Pay: '/bizmember/pay/api/to_pay',
  CouponList: '/talent/v3/uh/coupon_list',
  HuabeiList: '/member/uh/get_hb_fq_list',
  MemdealData: '/bizmember/pay/api/get_memdeal_data',
  GetPayH5Info: '/bizmember/api/pay_h5_info',
  GetEquityOfferList: '/bizmember/vip_center/api/get_equity_offer_list',
  GetMyCard: '/bizmember/api/get_my_card',
  EquityPay: '/bizmember/pay/api/package_pre_pay',
  KelCoinPurchase: '/bizmember/vip_center/api/purchase_equity',
  UhMemdealData: '/talent/v3/uh/get_memdeal_data',
} as const

/** Ours until the server's own are known. */
export const serverPaths = {
  vipCenterPopup: '/bizmember/vip_center/api/get_vip_center_popup',
  equityHero: '/bizmember/vip_center/api/get_equity_hero',
  couponPage: 'uh_coupon_list',
} as const

export const BroadcastEvent = {
  WeXinPaySuccess: 'WeXin_Pay_Suc',
  AliPaySuccess: 'action.alipy.callback',
  SelectBuyVipCoupon: 'select_buy_vip_coupon',
  ClearBuyVipCoupon: 'clear_buy_vip_coupon',
  ChangePayComVisible: 'ChangePayComVisible',
  BuyVipSuccess: '@@BuyVipSuccess',
  BuyVipSuccess_Old: 'buy_vip_success',
  BuyVipError: '@@BuyVipError',
  PayCallSuccess: '@@PayCallSuccess',
  BuyEquitySuccess: '@@BuyEquitySuccess',
  BuyEquityError: '@@BuyEquityError',
  RefreshCouponList: '@@RefreshCouponList',
  RefreshLoadData: '@@RefreshLoadData',
} as const
