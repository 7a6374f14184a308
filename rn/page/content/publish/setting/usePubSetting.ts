import { useEffect, useState } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { asItCame, number } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  keepIdentity,
  keepPubSetting,
  readPubSetting,
  usualPubSetting,
} from '@/page/content/publish/setting/keptPubSetting'
import { getInitialPubDeclaration } from '@/page/content/publish/setting/pubDeclaration'
import {
  type PubSetting,
  parseInfoToPubSetting,
  sendPubSettingChanged,
} from '@/page/content/publish/setting/pubSetting'

const route = record({ info: asItCame<unknown>(), is_video: number, comment_support_type: number })

/** What the editor says about the post. */
function settingOf(req: RouteRecord) {
  const { is_video, comment_support_type = 0, ...opened } = readRoute(req, route)
  const info = parseInfoToPubSetting(opened.info)
  return {
    comment_support_type: number(info.comment_support_type) || comment_support_type,
    pub_declaration: getInitialPubDeclaration(info.pub_declaration, is_video === 1),
  }
}

/** The settings of the post that is being written. The editor learns them when the page goes, however it goes. */
export function usePubSetting() {
  const { auth_info, req } = usePageContext()
  const member = auth_info.u
  const [ofPost] = useState(() => settingOf(req))
  const [kept, setKept] = useState(usualPubSetting)
  const [chosen, setChosen] = useState<Partial<PubSetting>>({})

  // What the member has touched counts, whenever the stored settings arrive.
  const settingWith = ({ cmty_identity, user_watermark }: typeof kept): PubSetting => ({
    cmty_identity,
    comment_support_type: ofPost.comment_support_type,
    user_watermark,
    pub_declaration: ofPost.pub_declaration,
    ...chosen,
  })
  const leave = useEffectEvent((kept: typeof usualPubSetting) => {
    const setting = settingWith(kept)
    keepPubSetting(member, setting)
    sendPubSettingChanged(setting)
  })
  useEffect(() => {
    const reading = readPubSetting(member)
    reading.then(setKept)
    // Whoever leaves at once has not seen the stored settings yet, and keeps them.
    return () => void reading.then(leave)
  }, [member])

  return {
    setting: settingWith(kept),
    change(change: Partial<PubSetting>) {
      setChosen(before => ({ ...before, ...change }))
      const { cmty_identity } = change
      if (cmty_identity === undefined) return
      keepIdentity(member, cmty_identity)
      trackEvent('post_pub.set_list.cprofile_set.click', { action: cmty_identity ? 'open' : 'close' })
    },
  }
}
