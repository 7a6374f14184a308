/*
 * Stands between a visitor's tap on a showcase card and the list it opens. If the profile data
 * names a known kind of guide, a dialog offers to publish the same kind of entry; otherwise the
 * tap goes straight through. Once the question is shown the server is told, and the kind is
 * cleared in the local data so that the next tap is not held up.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { serverPaths } from '@/page/person/data/serverPaths'
import { publishCooperation, publishJob } from '@/page/profile/showcase/publishDemand'

interface Profile {
  data?: ProfileBasicData
  mutate: (change: (data?: ProfileBasicData) => ProfileBasicData | undefined, revalidate: boolean) => unknown
}

interface Guide {
  title: string
  message: string
  confirm: string
  publish: (page: PageContextValue) => void
}

const guides: Record<string, Guide | undefined> = {
  job_card: {
    title: '你是否也在招聘？',
    message: '发布你的需求，招聘效率翻倍',
    confirm: '发布招聘需求',
    publish: page => publishJob(page),
  },
  cooperate_card: {
    title: '你是否也在找合作？',
    message: '发布你的需求，找合作效率翻倍',
    confirm: '发布合作需求',
    publish: page => publishCooperation(page),
  },
}

const uploadShowcaseGuide = () => kel_get(serverPaths.showcaseGuide, null, AppConfig.node)

/** Does what a visitor has tapped for. Where the server wants it, the visitor is asked first whether to offer the same. */
export function runShowcaseFillGuide(page: PageContextValue, { data, mutate }: Profile, act: () => void) {
  const kind = data?.showcase_guide_type ?? ''
  const guide = guides[kind]
  // An empty or unknown kind finds no guide, so act runs at once, as it does for owners and in a
  // preview.
  if (!data || !guide || data.isMe || data.isPreview) return act()

  contact_detail_new_ping({ event_name: 'profile_detail.showcase_fill_guide.show', type: kind, req: page.req })
  // Until the server knows, the question may come again.
  uploadShowcaseGuide()
    .then(() => mutate(now => now && { ...now, showcase_guide_type: '' }, false))
    .catch(() => undefined)
  // Declining still opens what was tapped for. Confirming opens the publishing form instead, and
  // act is not called.
  const buttons = [
    { text: '取消', onPress: act },
    { text: guide.confirm, onPress: () => guide.publish(page) },
  ]
  showDialog(guide.title, guide.message, buttons, true)
}
