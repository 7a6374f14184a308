/*
 * Shows the gradient by degree, by two points and by neither, which runs from top to bottom. The
 * stretched one has no width in its style, and the single colour becomes a plain ground.
 */
import { AngleGradient } from '@/components/motion/AngleGradient'
import { samplesOf } from '@/components/sample/Samples'

const colors = ['#FFCE89', '#E7AE5D', '#B0762A']
const style = { width: 240, height: 56, borderRadius: 8 }

export default samplesOf(AngleGradient, {
  从上到下: { colors, style },
  从左到右: { colors, style, degree: 90 },
  '105 度': { colors, style, degree: 105, locations: [0.07, 0.5, 0.95] },
  对角: { colors, style, degree: 45 },
  两点之间: { colors: ['#F3F7FF', '#7FA4FF'], style, start: { x: 0, y: 0 }, end: { x: 0.8, y: 0.5 } },
  随内容伸展: { colors, style: { alignSelf: 'stretch', height: 56 }, degree: 45 },
  一种颜色: { colors: ['#FFCE89'], style },
})
