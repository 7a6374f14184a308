/*
 * Draws a banner of fixed height over a background picture, with words on the left and a golden
 * button on the right. Nothing is drawn without data, and an empty btn leaves the button out. The
 * whole banner is one link to the target, and the button is given no press handler of its own.
 */
import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { GradientBgText } from '@/components/text/GradientBgText'
import { HrefLink } from '@/components/touch/HrefLink'

interface Props {
  data?: {
    bgImg: string
    text: string
    btn: string
    /** Where it leads. */
    target?: string
  }
}

const brown = '#573300'

/**
 * Words may shrink, so a long text wraps and is cut after two lines instead of pushing the button
 * out.
 */
const { Ground, Words } = makeParts(() => ({
  Ground: part(ImageBackground, {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 83,
    marginVertical: 12,
    marginHorizontal: 16,
    paddingHorizontal: 16,
  }),
  Words: text({ flexShrink: 1, marginRight: 12, fontSize: 14, fontWeight: 'bold', lineHeight: 22, color: brown }),
}))

const gold = { degree: 105, colors: ['#FFCE89', '#E7AE5D'], locations: [0.07, 0.95] }
/**
 * The radius is half of the label's line height of 28, which makes the ends half circles; without
 * the hidden overflow the gradient would show square corners.
 */
const pill = { borderRadius: 14, overflow: 'hidden' } as const
const label = { paddingHorizontal: 14, fontSize: 12, fontWeight: 'bold', lineHeight: 28, color: brown } as const

/** What members are offered, with a golden button. */
export const GradientButtonBanner = ({ data }: Props) =>
  data ? (
    <HrefLink href={data.target}>
      <Ground source={{ uri: data.bgImg }}>
        <Words numberOfLines={2}>{data.text}</Words>
        {data.btn ? (
          <GradientBgText linearGradientBg={gold} style={pill} textStyle={label}>
            {data.btn}
          </GradientBgText>
        ) : null}
      </Ground>
    </HrefLink>
  ) : null
