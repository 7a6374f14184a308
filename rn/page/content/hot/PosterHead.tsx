import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'

interface Props {
  title: string
  words: string
  /** From the top down. It ends in the colour of the ground. */
  colors: readonly string[]
  height: number
}

const { Head, Title, Words } = makeParts(() => ({
  Head: part(AngleGradient, { position: 'absolute', top: 0, left: 0, right: 0, padding: 24 }),
  Title: text({ fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: '#FFFFFF' }),
  Words: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: '#FFFFFF' }),
}))

/** Lies behind the beginning of a list that members share as a picture. */
export const PosterHead = ({ title, words, colors, height }: Props) => (
  <Head colors={colors} style={{ height }}>
    <Title>{title}</Title>
    <Words>{words}</Words>
  </Head>
)
