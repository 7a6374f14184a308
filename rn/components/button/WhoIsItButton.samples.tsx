/*
 * Shows the button with a press handler that does nothing.
 */
import { WhoIsItButton } from '@/components/button/WhoIsItButton'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(WhoIsItButton, { 平常: { onPress: () => {} } }, { inline: true })
