/*
 * Builds the entries for reaching a direct friend from the basic data, the further data and the
 * exchange of numbers. The phone entry changes with what is known, the mail entry needs an
 * address, and the address book entry is there for each such friend. The list is worked out anew
 * on each render, so it follows the fetched data.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import copyAction from '@/page/profile/action/copyAction'
import { type ContactWay, contactWayData } from '@/page/profile/contact/ContactWay'
import saveAddress from '@/page/profile/contact/saveAddress'
import { useExchangePhone } from '@/page/profile/relation/useExchangePhone'
import exchange from '@/resource/kit/icon/exchange.png'
import book from '@/resource/profile/contact/book.png'
import mail from '@/resource/profile/contact/mail.png'
import phone from '@/resource/profile/contact/phone.png'

/** The text of the phone's entry while the friend has not answered. */
export const exchanging = '手机号交换中'

/** How a friend is reached beside the chat. */
export function useContactWays(): ContactWay[] {
  const { card, uinfo } = useFetchBasic().data ?? {}
  const { extro_info } = useFetchOther().data ?? {}
  const exchangePhone = useExchangePhone()
  // The hooks stand above this return, as their order must not change between renders.
  if (card?.dist !== 1) return []

  const { mobile, email } = uinfo ?? {}
  // A known number can be called. Without one, `frMeChgHe` decides between waiting for the answer
  // and offering the exchange.
  const ways: (ContactWay | false)[] = [
    mobile
      ? {
          text: '拨打手机',
          subText: mobile,
          icon: phone,
          run: () => KeltoNative.call_phone?.(mobile),
          copyValue: mobile,
          copyType: 'mobile',
        }
      : extro_info?.frMeChgHe
        ? {
            text: exchanging,
            subText: '等待对方同意',
            icon: exchange,
            // Sends no second request.
            run: () => toast('申请已发出，请等待对方同意'),
          }
        : {
            text: '交换手机号',
            subText: '对方同意后，双方可见手机号',
            icon: exchange,
            // Why it was refused is a toast by then.
            run: () => void exchangePhone().catch(() => {}),
          },
    Boolean(email) && {
      text: '复制邮箱',
      subText: email as string,
      icon: mail,
      run: () => copyAction(email as string),
      copyValue: email,
      copyType: 'email',
    },
    {
      text: '存到手机通讯录',
      subText: '姓名、公司和联系方式',
      icon: book,
      // Stands here without a number too, since `saveAddress` checks for it and says what is
      // missing.
      run: () => saveAddress({ uinfo, card }),
    },
  ]
  // A missing mail leaves exactly false, thanks to `Boolean`, so the strict comparison is enough.
  return ways.filter(way => way !== false)
}

export const useGetContactWay = () => contactWayData(useContactWays())
