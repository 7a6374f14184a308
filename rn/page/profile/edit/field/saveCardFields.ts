import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { saveBusinessCard } from '@/page/person/card/saveBusinessCard'
import { BadInputInterceptLevel, showBadInputInterceptDialog } from '@/page/profile/edit/badInput'

const refusal = readAs(record({ level: number, error_msg: text }))

/**
 * Saves fields of the member's card. A value that looks wrong is saved once the member says that it is meant. Answers
 * the server's reply; nothing when it was not saved.
 */
export async function saveCardFields(
  infos: BusinessCard,
  source: string,
  context: Pick<PageContextValue, 'auth_info'>,
): ReturnType<typeof saveBusinessCard> {
  try {
    // An expired login has no reply.
    return await saveBusinessCard(infos, source, context)
  } catch (error) {
    const { level, error_msg = '' } = refusal((error as { json?: unknown }).json)
    if (!level) throw error
    return new Promise(answer => {
      showBadInputInterceptDialog({
        e: { level },
        text: error_msg,
        onCancel: () => answer(undefined),
        onSure: () => answer(saveCardFields(infos, source, context)),
        pingParams: { from: source },
      })
      if (level !== BadInputInterceptLevel.Suspect) answer(undefined)
    })
  }
}
