/*
 * Shows the close button, with a handler that does nothing.
 */
import { DebouncedCloseButton } from '@/components/button/DebouncedCloseButton'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(DebouncedCloseButton, { 平常: { onClick: () => {} } }, { inline: true })
