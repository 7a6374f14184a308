/*
 * Shows the placeholder in a wide and an upright shape.
 */
import { DeletedImage } from '@/components/richText/DeletedImage'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(DeletedImage, { 横图: { ratio: 16 / 9 }, 竖图: { ratio: 3 / 4 } })
