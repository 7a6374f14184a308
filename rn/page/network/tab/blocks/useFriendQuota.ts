import { useEffect } from 'react'
import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { n_fetch } from '@/core/request/n_fetch'
import { ping } from '@/core/tracking/ping'

const quota = record({ result: text, rich_text: text })
const banner = record({ id, url: filledText, title: text }, 'url')

export interface TabBanner extends Shaped<typeof banner> {}

/** What is known stays while a newer answer fails or tells nothing. */
const once = { shouldRetryOnError: false }

async function fetchInitData() {
  const { result, rich_text } = await n_fetch('contact/v5/ecological_quota/entry_mtab', { query: {} }).then(
    readAs(quota),
  )
  // Who has received all gets a plain text alone.
  return { text: result === 'ok' ? rich_text : undefined }
}

const banners = record({ list: listOf(banner) })

async function loadOtherBannerData() {
  const { list } = await kel_get('sdk/network/network_tab/get_banner_config', null, AppConfig.node).then(
    readAs(banners),
  )
  if (!list) throw new Error('No banners')
  return list
}

/** How many friends more the member may have for the asking, in words, and the other banners of the tab. */
export function useFriendQuota() {
  const { data, error, mutate } = useSWR('friend_quota', fetchInitData, once)
  const { data: otherList = [] } = useSWR('network_tab_banners', loadOtherBannerData, once)
  const isShow = Boolean(data?.text)
  useEffect(() => {
    if (isShow) ping('network_tab_quota_banner_show')
  }, [isShow])
  return { text: data?.text, otherList, isSettled: Boolean(data ?? error), reload: () => mutate() }
}
