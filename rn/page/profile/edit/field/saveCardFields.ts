import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { type Judging, saveBusinessCard } from '@/page/person/card/saveBusinessCard'
import { BadInputInterceptLevel, showBadInputInterceptDialog } from '@/page/profile/edit/badInput'

const refusal = readAs(record({ level: number, error_msg: text, field_type: text }))

/**
 * Saves fields of the member's card. A value that looks wrong is saved once the member says that it is meant. Answers
 * the server's reply; nothing when it was not saved. What he says joins `passed`, the fields that need no question.
 */
export async function saveCardFields(
  infos: BusinessCard,
  source: string,
  context: Pick<PageContextValue, 'auth_info'>,
  { passed = [], needCheckList }: Judging = {},
): ReturnType<typeof saveBusinessCard> {
  const judging = { passed, needCheckList }
  try {
    // An expired login has no reply.
    return await saveBusinessCard(infos, source, context, judging)
  } catch (error) {
    const { level, error_msg = '', field_type } = refusal((error as { json?: unknown }).json)
    if (!level) throw error
    return new Promise(answer => {
      showBadInputInterceptDialog({
        e: { level },
        text: error_msg,
        onCancel: () => answer(undefined),
        onSure() {
          if (field_type) passed.push(field_type)
          answer(saveCardFields(infos, source, context, judging))
        },
        pingParams: { from: source },
      })
      if (level !== BadInputInterceptLevel.Suspect) answer(undefined)
    })
  }
}
