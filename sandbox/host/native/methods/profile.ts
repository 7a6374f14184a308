/*
 * Opens the native screens for a member's experience and contact card, and lets the member choose
 * an avatar or a mask from ready pictures. A new avatar goes to the network first and into the
 * member's own record after that. A mask is only passed on to the page as an event.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { ProfileMethods } from '@/core/host/methods/ProfileMethods'
import { appendParams } from '@/core/util/urls'
import { avatarUrl, maskUrl } from '../../../api/pictures/urls'
import { samplePeople } from '../../../world/people'
import type { HostParts } from '../HostParts'
import { newcomerOf } from '../newcomerOf'
import { openNative } from '../openTarget'
import { ownRecord } from '../ownRecord'
import { networkOf } from './requests'

const faces = samplePeople.map(({ id }) => avatarUrl(id))
/**
 * The seeds are multiples of 17, from 0 to 23 * 17 = 391.
 */
const masks = Array.from({ length: 24 }, (_, seed) => maskUrl(seed * 17))

export function profileMethods(host: HostParts): ProfileMethods {
  const { overlays, emit } = host
  // At most one picture is asked for, and an empty pick hands on an empty text.
  const pick = (urls: string[], use: (url: string) => void) =>
    overlays.show({ kind: 'gallery', urls, count: 1, onPick: ([url = '']) => use(url) })
  const changeAvatar = () =>
    pick(faces, async avatar => {
      try {
        // A newcomer's own fields go into the address and the common parameters stay out. For
        // anyone else the spread adds nothing and the common ones are sent.
        const newcomer = newcomerOf(host.pages.front)
        await networkOf(host)(appendParams(`${AppConfig.online_url}user/v3/set_avatar`, { avatar, ...newcomer }), {
          add_common_params: !newcomer,
        })
        // Reached only once the request has succeeded; a rejected one goes to the toast and leaves
        // the record as it was.
        ownRecord(host).change({ avatar, avatar_src: avatar, figure: 1 })
      } catch {
        overlays.set({ toast: { text: '头像上传失败' } })
      }
    })

  return {
    work_exp: id => openNative(host, 'workexp', { id }),
    add_work_exp: showTips => openNative(host, 'workexp', { showTips }),
    education_exp: id => openNative(host, 'educationexp', { id }),
    add_edu_exp: showTips => openNative(host, 'educationexp', { showTips }),
    edit_contact_card: () => openNative(host, 'contactcard'),

    show_avatar: url => overlays.show({ kind: 'images', urls: [url], index: 0 }),
    edit_avatar: changeAvatar,
    upload_avatar: changeAvatar,
    upload_gossip_avatar: () => pick(masks, url => emit('upload_gossip_avatar', { data: JSON.stringify({ url }) })),
  }
}
