import useSWR from 'swr'
import { toast } from '@/core/message/toast'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { HOST } from '@/core/request/HOST'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { forMember } from '@/core/storage/runMemory'

const gift = record(
  {
    /** By which it is claimed. */
    index: id,
    title: text,
    desc: text,
    icon: text,
    /** 1 once it is the member's. */
    is_drawn: number,
  },
  'index',
)
/** Something for members on trial. */
export interface TryGift extends Shaped<typeof gift> {}

const gifts = record({ title: text, list: listOf(gift) })
interface TryGifts extends Shaped<typeof gifts> {}

const none: TryGifts = {}
const key = 'get_try_gift_list'

// The server knows the list by this flag, whatever the phone is.
const fetchGifts = (): Promise<TryGifts> => kel_get(`member/uh/${key}`, { is_ios: 1 }).then(readAs(gifts), () => none)

const useGifts = () => useSWR<TryGifts>(key, fetchGifts, { revalidateIfStale: false })

export function useGetTryGiftList() {
  const { data = none, mutate } = useGifts()
  return { ...data, mutate }
}

/** Which are being claimed, on whatever page. */
const underWay = forMember(() => new Set<unknown>())

/** Claims a gift once, and loads the list anew on every page. A refusal says nothing, and answers an empty record. */
export function useDrawTryGift() {
  const { mutate } = useGifts()
  return {
    async drawTryGift({ index }: Pick<TryGift, 'index'>): Promise<TryGifts | undefined> {
      const claims = underWay()
      if (claims.has(index)) return {}
      claims.add(index)
      try {
        await kel_post('/bizmember/pay/api/draw_try_gift', { index }, HOST)
        toast('领取成功')
        return await mutate()
      } catch {
        return {}
      } finally {
        claims.delete(index)
      }
    },
  }
}
