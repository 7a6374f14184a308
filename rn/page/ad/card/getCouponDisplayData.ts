import { number, text } from '@/core/record/values'

export interface CouponDisplayData {
  /** Who issues the coupon. */
  platformName: string
  /** What it is worth, without sign or unit; some say it in words. */
  amount: string
  title: string
  subtitle: string
  buttonText: string
}

/** Ad servers name the fields of a coupon as they like. The first one that is there counts. */
const names: Record<keyof CouponDisplayData, readonly string[]> = {
  platformName: [
    'platform_name',
    'coupon_platform_name',
    'coupon_platform',
    'platform',
    'source_name',
    'channel_name',
    'merchant_name',
    'shop_name',
    'name',
  ],
  amount: [
    'amount',
    'coupon_amount',
    'coupon_price',
    'coupon_value',
    'discount_amount',
    'discount',
    'denomination',
    'face_value',
    'price',
    'value',
    'money',
    'amount_text',
  ],
  title: ['title', 'coupon_title', 'threshold_text', 'threshold_desc', 'discount_desc'],
  subtitle: ['subtitle', 'sub_title', 'desc', 'description', 'tip', 'tips', 'amount_desc', 'use_desc'],
  buttonText: ['button_text', 'btn_text', 'button', 'cta_text'],
}

const trimmed = (value: unknown) => text(value)?.trim()

/** The texts of a coupon, or nothing where the record is none that can be shown. */
export function getCouponDisplayData(coupon: unknown): CouponDisplayData | undefined {
  if (typeof coupon !== 'object' || coupon === null || Array.isArray(coupon)) return undefined
  const record = coupon as Record<string, unknown>
  const { type } = record
  if (trimmed(type ?? '') !== '' && number(type) !== 1) return undefined

  const read = (field: keyof CouponDisplayData) => names[field].map(name => trimmed(record[name])).find(Boolean)
  const platformName = read('platformName')
  const worth = read('amount')
  if (!platformName || !worth) return undefined
  return {
    platformName,
    amount: plainAmount(worth),
    title: read('title') || '无门槛立减券',
    subtitle: read('subtitle') || '金额以APP内实际领取为准',
    buttonText: read('buttonText') || '立即抢',
  }
}

/** "¥ 10.00元" is 10. */
function plainAmount(worth: string) {
  const plain = worth.replace(/^[¥￥]|\s|元$/g, '')
  const amount = Number(plain)
  return Number.isFinite(amount) ? String(amount) : plain
}
