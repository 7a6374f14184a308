import type { ViewProps } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'

const colors = ['#8A8BF3', '#A0B9F8']
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

/** The ground of a card on which a topic stands in white. */
export const TopicGradient = (props: ViewProps) => <AngleGradient {...props} colors={colors} start={left} end={right} />
