// The values of `call_state_new`. Every other one lets the server ask the talent, which is free.

/** No call is possible; the tip says why. */
export const noCallStatus: readonly unknown[] = [4]
/** A call needs a coupon, and there is none. */
export const noCoupon: readonly unknown[] = [8]
/** A call costs a coupon. */
export const callStatus: readonly unknown[] = [3, 7]
