/*
 * Tries the host's pickers, suggestions, publishing, payment and QR code by hand. Calls that take
 * `tell` show their answer as a line on the card, and the QR code comes back into `code` and is
 * drawn below it. Publishing and the push dialog are called without a callback, so they leave the
 * line as it was.
 */
import { useState } from 'react'
import { Image } from 'react-native'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import type { PickerOptions } from '@/core/host/methods/PickerMethods'
import { usePageContext } from '@/core/page/PageContext'
import { CheckCard } from './CheckCard'

/** What the host lends to whole areas of the app, each with an answer of its own. */
export function HostChecks() {
  const { react_id } = usePageContext()
  const [line, setLine] = useState('')
  const [code, setCode] = useState('')
  // Takes however many arguments the host answers with and shows them as one JSON list: `tell('a',
  // 1)` gives `["a",1]`.
  const tell = (...answer: unknown[]) => setLine(`宿主回答：${JSON.stringify(answer)}`)
  // Makes a handler for one set of options; the host is called only on the press. The `?.` here
  // and below lets a button do nothing where the host lacks the method.
  const pick = (options: PickerOptions) => () => KeltoNative.showPickerEX?.(react_id, toJson(options), tell)

  return (
    <>
      <CheckCard
        title="宿主"
        lines={[line]}
        buttons={{
          时间: pick({ mode: 'time', format: 'yyyy-MM', title: '入职时间', value: '2021-7', showToNow: true }),
          地区: pick({ mode: 'region', title: '家乡', value: '浙江-杭州', confirm: '保存', clearable: true }),
          选择器: pick({ mode: 'selector', title: '学历', data0: ['专科', '本科', '硕士', '博士'], value: '1' }),
          公司: () => KeltoNative.showCompanySug?.(react_id, '', 8, false, 'checks', tell),
          职位: () => KeltoNative.showTitleSug?.(react_id, '', 7, 0, null, false, 'checks', tell),
          提到谁: () => KeltoNativeFeed.showAtSelectorV2?.(react_id, true, tell),
          选图片: () => KeltoNative.pickImage2?.(react_id, toJson({ select_count: 9 }), tell),
          发动态: () =>
            KeltoNative.showPublish?.(react_id, toJson({ target: 'publish_feed_v5', title: '发动态', max_limit: 250 })),
          支付宝: () => KeltoNative.zfb_pay?.({ subject: '会员 1 个月', amount: 30 }, tell),
          推送: () => KeltoNative.showPushDialog?.('checks'),
          // The answer goes to `setCode` instead of `tell`, because it is the base64 text of a
          // picture, which the image below puts into a data address.
          二维码: () => KeltoNative.generateQrCode?.('https://web.kelto.example/', '', setCode),
        }}
      />
      {code ? (
        <Image
          accessibilityLabel="二维码"
          source={{ uri: `data:image/png;base64,${code}` }}
          style={{ width: 160, height: 160, alignSelf: 'center', marginVertical: 16 }}
        />
      ) : null}
    </>
  )
}
