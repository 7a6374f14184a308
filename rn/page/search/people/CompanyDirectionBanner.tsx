import type { StyleProp, ViewStyle } from 'react-native'

export interface CompanyDirectionBannerProps {
  mjs_name?: string
  /** With an empty text: the employees of all directions. */
  onChange?: (mjs: string) => void
  wrapper_style?: StyleProp<ViewStyle>
}

/** Says that the employees of one direction are shown. */
export const CompanyDirectionBanner = (_props: CompanyDirectionBannerProps) => null
