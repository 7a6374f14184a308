/*
 * Asks a new member what the app is for, and lets the main button follow the answer. Confirming
 * checks that something is chosen, sends the record and leaves for the tab, in that order; closing
 * goes home without a record.
 */
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { IntentQuestion } from '@/page/growth/intent/IntentQuestion'
import { curSelectOptions, defaultButtons } from '@/page/growth/intent/intentOptions'
import { useIntentChoice } from '@/page/growth/intent/useIntentChoice'

const route = record({ abTest: text })

/** Asks a new member what the app is for. One answer leads straight to its tab. */
export default function GrowthRegistryToAction() {
  const { abTest } = useRoute(route)
  const { selectOptions, chosen, onSelected, hasChosen, sendChoice, leaveTo } = useIntentChoice(() =>
    curSelectOptions(abTest),
  )
  const home = defaultButtons()
  // One row alone lends the button its text and tab: the job row leads to hosttype 401. With none
  // or several chosen it is the home tab, 101.
  const { btnText, schema } = chosen.length === 1 && chosen[0] ? chosen[0] : home
  const enter = () => {
    if (!hasChosen()) return
    sendChoice()
    leaveTo(schema)
  }
  return (
    <IntentQuestion
      title="你想用栖栖做什么？"
      subtitle="可多选，为你推荐更合适的内容"
      options={selectOptions}
      onToggle={onSelected}
      onClose={() => leaveTo(home.schema)}
      main={{ text: btnText, onPress: enter }}
    />
  )
}
