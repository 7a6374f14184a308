import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import { showDialog } from '@/core/message/showDialog'
import { openSchema } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import { asItCame, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping, ping_catch_error } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'

const route = record({ scene: text })

const profileLevel = record({
  /** Only the number 0 stands in the way, not a text. */
  profile_level: asItCame<unknown>(),
  target_url: text,
  title: text,
  text,
  left_button: text,
  right_button: text,
})

interface Options {
  /** For the pages on which a profile is completed: leads straight on to the next of them. */
  jumpNoDialog?: boolean
}

/** Whether the member's profile is complete enough to publish or to comment. A failed question counts as yes. */
export async function badProfileIntercept({ jumpNoDialog = false }: Options = {}) {
  const { scene: page = '' } = readRoute(currentPage.req, route)
  const scene = jumpNoDialog ? `modifyPage_${page}` : 'publish_comment'
  const check = { scene, jumpNoDialog }

  const path = appendParams('sdk/profile/forward/get_profile_level', { scene })
  const reply = await kel_get(path, undefined, AppConfig.node).catch(e =>
    ping_catch_error({ ...check, error_from: 'badProfileIntercept', e }),
  )
  const { profile_level, target_url, title = '', text = '', left_button, right_button } = readAs(profileLevel)(reply)
  if (profile_level !== 0) return true

  const openNext = () => openSchema(currentPage, target_url)
  const answer = (action: string) => ping('publish_block_dialog_action', { ...check, action })
  ping('publish_block_dialog_show', check)
  if (jumpNoDialog) openNext()
  else {
    showDialog(title, text, [
      { text: left_button ?? '', onPress: () => answer('cancel') },
      {
        text: right_button ?? '',
        onPress() {
          answer('confirm')
          openNext()
        },
      },
    ])
  }
  return false
}
