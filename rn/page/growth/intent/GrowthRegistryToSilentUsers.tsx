/*
 * Asks silent members again what they want, with a second button for those who want to choose
 * nothing. The showing is reported when the page mounts, and the job row tells how many positions
 * fit once that number is known.
 */
import { useEffect } from 'react'
import { useRecord } from '@/core/list/useRecord'
import { ping } from '@/core/tracking/ping'
import { IntentQuestion } from '@/page/growth/intent/IntentQuestion'
import { getPositionData, handleShow } from '@/page/growth/intent/intentApi'
import { curSelectOptions, defaultButtons } from '@/page/growth/intent/intentOptions'
import { useIntentChoice } from '@/page/growth/intent/useIntentChoice'

/** Asks again who has registered and stayed away. */
export default function GrowthRegistryToSilentUsers() {
  const { selectOptions, chosen, onSelected, hasChosen, sendChoice, leaveTo } = useIntentChoice(() =>
    curSelectOptions(),
  )
  // Stays 0 until the count is there, and with 0 the job row keeps its usual words.
  const { data: positions = 0 } = useRecord({ fetcher: () => getPositionData() })
  useEffect(() => {
    ping('recall_opinion_inquiries.main.main.show', { version: '1.1' })
    void handleShow('recall')
  }, [])

  const home = defaultButtons()
  const { btnText, schema } = chosen.length === 1 && chosen[0] ? chosen[0] : home
  const btnInfo = { text: btnText }
  const confirm = () => {
    // The main button is only faded while nothing is chosen, and can still be pressed, so the
    // choice is checked here.
    if (!hasChosen()) return
    sendChoice()
    leaveTo(schema)
  }
  const lookAround = () => leaveTo(home.schema)
  // Only the copy that is drawn gets new words. Order and length stay the same, so the index of a
  // tapped row still fits the hook's own options.
  const options = selectOptions.map(option =>
    option.clickType === 'job' && positions > 0 ? { ...option, desc: `有${positions}个职位适合你` } : option,
  )
  return (
    <IntentQuestion
      title="你想用栖栖做什么?"
      subtitle="选择后带你体验相应的功能"
      options={options}
      onToggle={onSelected}
      onClose={lookAround}
      main={{ text: btnInfo.text, onPress: confirm, isFaded: chosen.length === 0 }}
      second={{ text: '先随便逛逛', onPress: lookAround }}
    />
  )
}
