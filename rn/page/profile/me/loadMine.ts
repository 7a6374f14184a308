/*
 * Gathers the me tab from several requests and two counts kept on the phone, and reads them as a
 * single MineRecord. The tab request decides the outcome: a refusal gives null and an error gives
 * undefined, both of which useFetchMine takes as a failed load. The other requests have something
 * to fall back on. The completion can also be loaded by itself, which useFetchMine does after a
 * change to the profile.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { withMemberCommonParams } from '@/core/member/withMemberCommonParams'
import { toast } from '@/core/message/toast'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { kel_get } from '@/core/request/kel_get'
import { mainRequest } from '@/core/request/mainRequest'
import { getResourceUri } from '@/core/share/getResourceUri'
import { getCacheData } from '@/core/storage/hostStorage'
import { describeError, ping } from '@/core/tracking/ping'
import { serverPaths } from '@/page/person/data/serverPaths'
import { defaultAdsVideoInfo } from '@/page/profile/me/localdefaultMyInfo'
import { type MineRecord, mineRecord } from '@/page/profile/me/MineRecord'
import pencil from '@/resource/profile/ic_edit_pencil.png'

/**
 * Taken when the completion cannot be loaded: the profile then counts as full, and the guide_text
 * of 0 is read as no text.
 */
const noGuide = {
  result: 'ok',
  completion_rate: 100,
  guide_data: [],
  guide_icon: getResourceUri({ url: pencil }),
  guide_text: 0,
  headline: '',
  guide_url: '',
  guide_ping: '',
}

const medals = (kind: string) => getCacheData<number>(`mine_badge_cache_content_items_medal_${kind}`)

/** How far the profile is filled in, and what comes next. */
export const loadCompletion = () => kel_get<object>('/n/platform/api/user/profile_completion', null, AppConfig.node)

/** What the me tab shows, or nothing when the server does not say. Its side requests may fail. */
export async function loadMine(auth_info: Pick<AuthInfo, 'channel'>): Promise<MineRecord | null | undefined> {
  try {
    // Awaited first because the tab request needs it; the four requests then run side by side.
    const query = await withMemberCommonParams({
      card_style: 1,
      is_scroll_service_job: 1,
      is_rn: true,
      is_ios: isIOS() ? 1 : 0,
      is_google_play: auth_info.channel === 'googlePlay' ? 1 : 0,
    })
    // The side requests catch their own errors, since a single rejection would make Promise.all
    // reject and lose the tab with it.
    const [tab, ad, wipe, profile_completion_data] = await Promise.all([
      // A refusal is told to the member, and is no failure of the request.
      mainRequest<object>('user/v5/my_tab_sts', query, undefined, { method: 'GET' }, () => true),
      kel_get<object>(serverPaths.mineAd).catch(() => defaultAdsVideoInfo),
      kel_get<object>('user/v5/profile/get_wipe_status').catch(() => ({ result: 'ok', wipe_status: false })),
      loadCompletion().catch(() => noGuide),
    ])
    // A refusal arrives here as an ordinary reply, so the result has to be checked before anything
    // is read from it.
    if (tab.result !== 'ok') {
      toast('请求异常，请联系管理员处理！')
      return null
    }
    const [service_content_items__medal_wall, service_content_items__medal_activity] = await Promise.all([
      medals('wall'),
      medals('activity'),
    ])
    // Later fields win: the medal counts of the phone replace those of the tab, and a field that
    // both the tab and the ad carry comes from the ad.
    return mineRecord({
      ...tab,
      service_content_items__medal_wall,
      service_content_items__medal_activity,
      ...ad,
      ...wipe,
      profile_completion_data,
    })
  } catch (error) {
    ping('rn_me_tab_fetch_error', { error: describeError(error) })
    return undefined
  }
}
