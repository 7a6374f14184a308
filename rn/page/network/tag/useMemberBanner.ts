/*
 * Loads the membership offer for the page of a tag and keeps it in the SWR cache. The address with
 * its parameters is the cache key, so another tagType or fr fetches another banner. A network that
 * returns after a loss triggers a new request.
 */
import { useEffect } from 'react'
import useSWR from 'swr'
import { hearNetwork } from '@/core/device/hearNetwork'
import { isIOS } from '@/core/device/isIOS'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { appendParams } from '@/core/util/urls'

const bannerInfo = record({ title: text, button_text: text, url: text })

/** What a membership offers on the page of an AI tag. */
interface MemberBanner extends Shaped<typeof bannerInfo> {}

interface Options {
  tagType: string
  fr?: string
}

async function fetchBanner(address: string): Promise<MemberBanner> {
  const { ret, banner_info } = await kt_get(address).then(readAs(record({ ret: number, banner_info: bannerInfo })))
  // Thrown so that SWR reports an error instead of keeping an empty banner as data.
  if (ret !== 0 || !banner_info) throw new Error('Failed to fetch banner data')
  return banner_info
}

/**
 * An empty fr counts as none: tagType 'ai_tag' then gives 'network_tag_page_ai_tag_banner'.
 */
export const bannerSource = ({ tagType, fr }: Options) => fr || `network_tag_page_${tagType}_banner`

export function useMemberBanner(options: Options) {
  const address = appendParams('/contact/ai_tag/get_ai_tag_member_banner', {
    is_ios: Number(isIOS()),
    fr: bannerSource(options),
    tag_type: options.tagType,
  })
  const { data, error, isLoading, mutate } = useSWR(address, fetchBanner, {
    revalidateOnFocus: false,
    revalidateOnReconnect: true,
  })
  // On the phone the request cache does not hear of the network.
  useEffect(() => {
    let isLost = false
    return hearNetwork(type => {
      // Only the step from 'none' to a network asks again; a change from one network to another
      // does not.
      if (isLost && type !== 'none') mutate()
      isLost = type === 'none'
    })
  }, [mutate])
  return { bannerData: data, isLoading: isLoading && !error, error, refresh: () => mutate() }
}
