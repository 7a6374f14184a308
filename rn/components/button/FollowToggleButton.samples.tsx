import { FollowToggleButton } from '@/components/button/FollowToggleButton'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

/**
 * Negating turns 0 into `true` and 1 into `false`; the button takes numbers and booleans alike.
 */
const Toggle = alive(FollowToggleButton, (change, { concernStatus }) => ({
  updateConcernStatus: () => change({ concernStatus: !concernStatus }),
}))
const updateConcernStatus = () => {}

export default samplesOf(
  Toggle,
  { 关注: { concernStatus: 0, updateConcernStatus }, 已关注: { concernStatus: 1, updateConcernStatus } },
  { inline: true },
)
