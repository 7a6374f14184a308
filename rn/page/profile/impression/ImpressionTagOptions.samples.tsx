/*
 * Gives ImpressionTagOptions the state that it does not keep itself, so that a tap in the sample
 * moves the mark.
 */
import { useState } from 'react'
import { samplesOf } from '@/components/sample/Samples'
import { ImpressionTagOptions } from '@/page/profile/impression/ImpressionTagOptions'

function Options() {
  // One starts on and the other off, which shows both looks at once.
  const [syncToNetwork, setSync] = useState(true)
  const [anonymousTag, setAnonymous] = useState(false)
  return (
    <ImpressionTagOptions
      syncToNetwork={syncToNetwork}
      anonymousTag={anonymousTag}
      onToggleSyncToNetwork={() => setSync(!syncToNetwork)}
      onToggleAnonymousTag={() => setAnonymous(!anonymousTag)}
    />
  )
}

export default { ...samplesOf(ImpressionTagOptions, {}), states: { 给印象: <Options /> } }
