import type { TextStyle } from 'react-native'
import { starPictures } from '@/components/choice/stars'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'

/** How the home of a company looks. The server may have other values for any of these. */
export interface SkinStyle {
  /** A picture under the head of the page. */
  backgroundUrl: string
  nameTextColor: string
  infoTextColor: string
  infoStartBgdColor: string
  /** Of the shown tab. */
  tabActiveStyle: TextStyle
  /** Of the follow button. */
  btnContentColor: string
  btnTextColor: string
  /** The stars of a score. */
  full: string
  half: string
  empty: string
}

/** As the server has it: what is missing or wrong looks as usual. */
export const skinStyle: Shape<Partial<SkinStyle>> = record({
  ...{ backgroundUrl: text, nameTextColor: text, infoTextColor: text, infoStartBgdColor: text },
  ...{ tabActiveStyle: record({}), btnContentColor: text, btnTextColor: text },
  ...{ full: text, half: text, empty: text },
})

export interface CompanySkin {
  /** The company has a look of its own. */
  isSkinVersion: boolean
  skin_style_code: SkinStyle
}

export const defaultSkinStyle: SkinStyle = {
  backgroundUrl: '',
  nameTextColor: '#15161f',
  infoTextColor: '#6E727A',
  infoStartBgdColor: 'transparent',
  tabActiveStyle: { fontSize: 16, fontWeight: '500', color: '#15161F' },
  btnContentColor: '#0052FF',
  btnTextColor: '#FFFFFF',
  full: getResourceUri({ url: starPictures.full }),
  half: getResourceUri({ url: starPictures.half }),
  empty: getResourceUri({ url: starPictures.empty }),
}

/** The colours of a skin are made for its picture: without one the page has its own. */
export const shownSkin = ({ isSkinVersion, skin_style_code }: CompanySkin) =>
  isSkinVersion && skin_style_code.backgroundUrl ? skin_style_code : undefined
