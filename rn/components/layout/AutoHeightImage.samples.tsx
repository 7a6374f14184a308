/*
 * Gives `AutoHeightImage` three sample states: no width set, 160 wide, and a picture that does not
 * open.
 */
import { AutoHeightImage } from '@/components/layout/AutoHeightImage'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(AutoHeightImage, {
  占满宽度: { uri: '/api/pictures/post/51301/1.svg' },
  窄一些: { uri: '/api/pictures/post/51301/1.svg', style: { width: 160 } },
  打不开: { uri: '/api/pictures/none.svg' },
})
