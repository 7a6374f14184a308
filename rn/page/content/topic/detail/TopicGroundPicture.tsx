/*
 * Draws the background of a topic's head, chosen by `ground`: a bundled picture for a product, the
 * topic's own picture for money and activity, and a gradient with a sign for a plain topic. The
 * layers are placed absolutely, so they take no room and the parent's content sets the height.
 * Only the plain ground has a dark variant.
 */
import { Image, StyleSheet } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { TopicGround } from '@/page/content/topic/detail/topicLooks'
import sign from '@/resource/topic/ground.png'
import night from '@/resource/topic/night.png'
import product from '@/resource/topic/product.png'

interface Props {
  ground: TopicGround
  /** The topic's own picture. */
  head_pic?: string
}

const { Picture, Shade, Sign } = makeParts(() => ({
  Picture: netImage({ ...StyleSheet.absoluteFill, width: '100%' }),
  Shade: view({ ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.5 }),
  Sign: image({ position: 'absolute', top: 30, right: 8, width: 130, height: 130 }),
}))

const colors = ['#D5DEF5', '#E8ECFB']
const darkColors = ['#1B2136', '#0E0F13']
/** The signs of the title bar are white on every picture. */
const dusk = ['rgba(0, 0, 0, 0.55)', 'rgba(0, 0, 0, 0)']
/**
 * Reaches 24 below the title bar, so the shade fades out past it and does not break off at its
 * edge.
 */
const underBar = { position: 'absolute', top: 0, right: 0, left: 0, height: BAR_HEIGHT + 24 } as const
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

/** Lies behind the name of a topic. */
export function TopicGroundPicture({ ground, head_pic }: Props) {
  const { isDark } = useTheme()
  if (ground === 'product') return <Image source={product} resizeMode="cover" style={whole} />
  // Only `money` and `activity` get this far. White text lies right on an activity's picture, so
  // all of it is darkened by half. With money the text has a card of its own, and only the part
  // under the title bar is shaded.
  if (ground !== 'plain')
    return (
      <>
        {head_pic ? <Picture source={{ uri: head_pic }} resizeMode="cover" /> : null}
        {ground === 'activity' ? <Shade /> : <AngleGradient colors={dusk} style={underBar} />}
      </>
    )
  return (
    <AngleGradient colors={isDark ? darkColors : colors} start={left} end={right} style={StyleSheet.absoluteFill}>
      <Sign source={isDark ? night : sign} resizeMode="contain" />
    </AngleGradient>
  )
}

/**
 * May stand below the component, since it is read only on rendering, when the whole module has
 * run.
 */
const whole = { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } as const
