import { AppConfig } from '@/core/config/AppConfig'
import { toQuery } from '@/core/util/query'
import type { HostParts } from './HostParts'
import { networkOf } from './methods/requests'

export interface ReferendumPost {
  id?: number | string
  content_config?: { route?: number; title?: string; text_holder?: string }
}

/** The post is not shared: colleagues are to vote on it. */
export const isReferendum = ({ content_config }: ReferendumPost) => content_config?.route === 2

/** Asks for a reason, and calls for a vote on whether the post is deleted. */
export function beginReferendum(host: HostParts, post: ReferendumPost, done: (begun: object | null) => void) {
  const { id: gid, content_config: { title = '', text_holder = '' } = {} } = post
  host.overlays.show({
    kind: 'editor',
    title,
    hint: text_holder,
    text: '',
    button: '发起',
    least: 1,
    most: 500,
    async onSend(text) {
      const response = await networkOf(host)(`${AppConfig.online_url}host/begin_referendum`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: toQuery({ gid, text }),
        add_common_params: true,
      })
      const { result, error_msg } = await response.json()
      if (result === 'ok') done({ state: 0 })
      else host.overlays.set({ toast: { text: error_msg } })
    },
    onCancel: () => done(null),
  })
}
