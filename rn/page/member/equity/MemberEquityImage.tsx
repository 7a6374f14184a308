/*
 * Fetches one list with the pictures of all kinds and shows the one that fits `mem_id`. The SWR
 * key is the same for every instance, so they share one request and its cached answer. Nothing is
 * drawn while the list is loading or when the kind has no picture.
 */
import { useWindowDimensions } from 'react-native'
import useSWR from 'swr'
import { AutoHeightImage } from '@/components/layout/AutoHeightImage'
import { MemId } from '@/components/member/MemId'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { SectionCard } from '@/page/member/pay/part/SectionCard'

const pictures = record({ data: listOf(record({ mem_id: number, equity_img: text })) })

const fetchPictures = () =>
  kt_get('n/member/api/member-config/equity-img-list', undefined, AppConfig.node).then(readAs(pictures))

const bare = { paddingHorizontal: 0, overflow: 'hidden' } as const

/** What a kind of membership is good for, as one picture. */
export function MemberEquityImage({ mem_id = MemId.Business }: { mem_id?: number | string }) {
  // Makes the card 24 narrower than the window: 351 on a window of 375.
  const { width } = useWindowDimensions()
  const { data } = useSWR('member-equity-config', fetchPictures, { revalidateIfStale: false })
  // `mem_id` may be a string, and the comparison is strict: without `Number`, "5" would never
  // match the 5 in the list.
  const uri = data?.data?.find(picture => picture.mem_id === Number(mem_id))?.equity_img
  if (!uri) return null
  return (
    <SectionCard no_padding main_style={[bare, { width: width - 24 }]}>
      <AutoHeightImage uri={uri} />
    </SectionCard>
  )
}
