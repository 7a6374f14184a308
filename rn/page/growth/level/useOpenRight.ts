import { openAfterAsking } from '@/core/form/openAfterAsking'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { text } from '@/core/record/values'
import { getEquity, type LevelRight } from '@/page/growth/level/levelApi'

/** Opens a right. One without an address is asked for at the server, which may name one then. */
export function useOpenRight() {
  const page = usePageContext()
  return async ({ key, url }: LevelRight) => {
    if (url) return openSchemaThrottle(page, url)
    try {
      const reply = await openAfterAsking(`level_right_${key}`, () => getEquity(key))
      if (!reply) return
      const target = text(reply.url)
      if (target) openSchemaThrottle(page, target)
      else toast('领取成功')
    } catch (error) {
      toast_error_handler(error)
    }
  }
}
