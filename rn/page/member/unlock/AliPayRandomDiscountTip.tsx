/*
 * Shows a small discount badge beside a way to pay, but only while a server variable is 1. The
 * variable is asked for through one `askedOnce` at module level, which the badges share.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { askedOnce, useAskedOnce } from '@/core/storage/askedOnce'
import { getVariables } from '@/core/variables/getVariables'

export const { Tip, TipText } = makeParts(() => ({
  Tip: view({ marginLeft: 6, paddingHorizontal: 4, borderRadius: 4, backgroundColor: '#ffe4e7' }),
  TipText: text({ fontSize: 11, lineHeight: 18, color: '#ff001f' }),
}))

const name = 'KT_50686_ali_pay_effect'
const effects = askedOnce(() => getVariables({ [name]: '0' }))

/** Says that Alipay takes something off, while it does. */
export function AliPayRandomDiscountTip() {
  // Before there is an answer the text compared is 'undefined', so nothing shows. `String` lets
  // the number 1 and the text '1' both count.
  const effect = useAskedOnce(effects, name)
  if (String(effect?.[name]) !== '1') return null
  return (
    <Tip>
      <TipText>{' 随机立减\u00a0最高88元'}</TipText>
    </Tip>
  )
}
