/*
 * Draws the desk picture in a centred column, with the given words below it. An empty string
 * counts as no words and leaves the picture alone.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import desk from '@/resource/kit/scene/desk.png'

/**
 * In the light theme the caption sets no colour of its own.
 */
const { Column, Illustration, Caption } = makeParts((tokens, isDark) => ({
  Column: view({ alignItems: 'center', marginTop: vw393(60) }),
  Illustration: image({ width: vw393(150), height: vw393(150) }),
  Caption: text(isDark ? { color: tokens['common-primary'] } : {}),
}))

export const CaptionedIllustration = ({ text: caption }: { text?: string }) => (
  <Column>
    <Illustration source={desk} />
    {caption ? <Caption>{caption}</Caption> : null}
  </Column>
)
