/*
 * Gives a page its heading at once from its own texts and replaces parts of it when the server
 * answers. A failed request changes nothing, so the page never waits for it or shows an error.
 */
import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import type { PageConfig } from '@/page/profile/card/complete/GuidePage'

/** Until the server's own is known. */
const serverPaths = { texts: 'sdk/profile/guide_page_config' }

const config = record({ title: text, sub_title: text, head_img: text, high_head: flag })
const reply = readAs(record({ config }))

/** The page's own texts, until the server has others. */
export function usePageConfig(page: string, own: PageConfig = {}, isAsked = true) {
  const [told, tell] = useState<PageConfig>({})
  useEffect(() => {
    if (!isAsked) return
    kel_get(serverPaths.texts, { page }, AppConfig.node)
      .then(reply)
      .then(({ config: { title, sub_title, head_img, high_head } = {} }) =>
        tell({
          ...(title && { title, subTitle: sub_title }),
          ...(head_img && { headImg: head_img, highHead: Boolean(high_head) }),
        }),
      )
      .catch(() => {})
  }, [page, isAsked])
  // The server's title brings its subtitle along, even an empty one: the page's own subtitle never
  // stands under a title from the server.
  return { ...own, ...told }
}
