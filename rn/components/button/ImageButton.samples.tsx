/*
 * Shows `ImageButton` without any props, as its defaults draw it.
 */
import { ImageButton } from '@/components/button/ImageButton'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(ImageButton, { 平常: {} }, { inline: true })
